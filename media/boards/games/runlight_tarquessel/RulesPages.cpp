// The pages of rules about the fight, and about special rounds that no other running light has.
#include "media/boards/boardWords.h"
#include "media/boards/games/runlight_tarquessel/Drawings.h"

#include <utility>

namespace art::runlight_tarquessel {

// The texts of each entry stand in the order English, Chinese, Vietnamese, Indonesian, Thai. The
// entries all_1 to all_4 name the treasures in the order of the figures in look(), so the two have
// to change together.
const std::map<std::string_view, Texts> kinds{
    {"highest",      {"TOP PRIZE", "最高倍", "GIẢI CAO NHẤT", "HADIAH UTAMA", "รางวัลสูงสุด"}},
    {"samesymbol_1", {"DOUBLE", "分身", "PHÂN THÂN", "KEMBARAN", "แยกร่าง"}},
    {"twowin",       {"TWO LIGHTS", "二连", "HAI ĐÈN", "DUA LAMPU", "ไฟสองดวง"}},
    {"threewin",     {"THREE LIGHTS", "三连", "BA ĐÈN", "TIGA LAMPU", "ไฟสามดวง"}},
    {"fourwin",      {"FOUR LIGHTS", "四连", "BỐN ĐÈN", "EMPAT LAMPU", "ไฟสี่ดวง"}},
    {"random123",    {"THREE TREASURES", "三宝齐现", "BA BẢO VẬT", "TIGA PUSAKA", "สามของวิเศษ"}},
    {"random4",      {"EXTRA GOURD", "再送葫芦", "THÊM HỒ LÔ", "BONUS LABU", "แถมน้ำเต้า"}},
    {"random_color", {"ONE COLOUR", "同色送灯", "CÙNG MÀU", "SATU WARNA", "สีเดียวกัน"}},
    {"all_1",        {"ALL PEACHES", "蟠桃全中", "TOÀN ĐÀO TIÊN", "SEMUA PERSIK", "ลูกท้อทั้งหมด"}},
    {"all_2",        {"ALL FIRE WHEELS", "风火轮全中", "TOÀN HỎA LUÂN", "SEMUA RODA API", "กงล้อไฟทั้งหมด"}},
    {"all_3",        {"ALL LOTUSES", "莲花全中", "TOÀN HOA SEN", "SEMUA TERATAI", "ดอกบัวทั้งหมด"}},
    {"all_4",        {"ALL GOURDS", "葫芦全中", "TOÀN HỒ LÔ", "SEMUA LABU", "น้ำเต้าทั้งหมด"}},
};

const Texts fightExplained{"Three equal faces bring a foe. If the hero beats him, it is a special round.", "三个头像相同即遇敌，打赢便是特别奖。",
    "Ba mặt giống nhau là gặp đối thủ. Đánh thắng là vào ván đặc biệt.",
    "Tiga wajah sama memunculkan lawan. Jika jagoan menang, dapat putaran khusus.",
    "สามหน้าเหมือนกัน จะเจอคู่ต่อสู้ ถ้าพระเอกชนะ ได้รอบพิเศษ"};

namespace {

const Texts specialsPay{"A special round lights more lamps. Every symbol that is lit pays once.", "特别奖会点亮更多的灯，每种亮起的图案派彩一次。",
    "Ván đặc biệt thắp thêm đèn. Mỗi biểu tượng sáng trả thưởng một lần.", "Putaran khusus menyalakan lampu lain. Tiap simbol menyala dibayar sekali.",
    "รอบพิเศษ จะมีไฟติดเพิ่ม สัญลักษณ์ที่ติด จ่ายอย่างละหนึ่งครั้ง"};

// An example of the lamps that light up in a special round of this kind.
std::vector<std::string> litBy(std::string_view kind) {
    // This table is searched before the prefix is looked at, and all_light depends on that. Read
    // as a group, its fifth character would be l, which is neither a digit nor r or g, and it
    // would light the four yellow lamps.
    static const std::map<std::string_view, std::vector<std::string>> examples{
        {"highest", {"G-2", "R-1"}}, {"samesymbol_1", {"R-2", "Y-2"}}, {"twowin", {"R-2", "G-4"}}, {"threewin", {"R-2", "G-4", "Y-1"}},
        {"fourwin", {"R-2", "G-4", "Y-1", "G-3"}}, {"random123", {"R-3", "G-2", "Y-1"}}, {"random4", {"G-1", "R-4"}},
        {"random_color", {"G-1", "G-3", "G-4"}}, {"all_light", {"R-1", "G-2", "Y-3", "R-4"}}};
    if (const auto found = examples.find(kind); found != examples.end()) return found->second;
    // An unknown kind gives an empty list, and its title then stands on the page without lamps.
    if (!kind.starts_with("all_")) return {};
    const char group = kind[4];
    // A digit means one treasure in every colour: all_3 gives R-3, G-3 and Y-3. A letter means one
    // colour with all four treasures: all_g gives G-1 to G-4. The inner braces build each string
    // from its three characters.
    if (group >= '1' && group <= '4') return {{'R', '-', group}, {'G', '-', group}, {'Y', '-', group}};
    const char colour = group == 'r' ? 'R' : group == 'g' ? 'G' : 'Y';
    return {{colour, '-', '1'}, {colour, '-', '2'}, {colour, '-', '3'}, {colour, '-', '4'}};
}

}  // namespace

// The special rounds in two columns, each with an example of the lamps that light up.
void specialsPage(const RulesPage& page, const LightLook& look, const boards::BoardSpec& spec, int number) {
    page.text(specialsPay, {480, 166}, 820, 21);
    const auto all = std::get<boards::LightSpec>(spec.show).kinds();
    // Page 1 is left for other rules, and the kinds are shared out over pages 2 to guide.pages, so
    // there must be at least two pages. With 17 kinds and 4 pages, page 2 tells kinds 0 to 4, page
    // 3 kinds 5 to 10 and page 4 kinds 11 to 16. Multiplying before dividing spreads the remainder
    // without losing a kind.
    const auto upTo = [&](int last) { return all.begin() + std::ssize(all) * (last - 1) / (spec.guide.pages - 1); };
    const std::vector<Name> told(upTo(number - 1), upTo(number));
    // Rounded up, so with an odd number the left column holds one more: 5 kinds make 3 rows, with
    // 3 on the left and 2 on the right.
    const std::size_t rows = (told.size() + 1) / 2;
    const double pitch = 282. / double(rows), wide = 196, high = wide * 90 / 340;
    for (std::size_t i = 0; i < told.size(); ++i) {
        const Area area{i < rows ? 72. : 488., 192 + pitch * (double(i % rows) + .5) - high / 2, wide, high};
        kindTitle(page.c, look, told[i], page.language, area);
        // In the left column lamps stand at 296, 345, 394 and 443. The fourth ends at 467, just
        // before the right column starts at 488, so an example has room for four lamps at most.
        for (double x = area.x + wide + 28; const std::string& symbol : litBy(told[i]))
            lamp(page.c, look, symbol, {std::exchange(x, x + 49), area.middle().y}, 48);
    }
    page.text(boardWords::jackpotPays, {480, 492}, 850, 19);
}

}  // namespace art::runlight_tarquessel
