// The names of special rounds and side bets, and the pages of the rules.
#include "media/boards/boardWords.h"
#include "media/boards/lights/LightArt.h"
#include "media/paint/cachedDrawing.h"

namespace art {

namespace {

// This and allGreen stand above kindNames because that map's initialiser copies them, and objects
// in one file are initialised from top to bottom. Each is named once here since two kinds share
// it: all_red and all_r, all_green and all_g.
const Texts allRed{"ALL RED", "红灯全中", "TOÀN ĐỎ", "SEMUA MERAH", "แดงทั้งหมด"};
const Texts allGreen{"ALL GREEN", "绿灯全中", "TOÀN XANH", "SEMUA HIJAU", "เขียวทั้งหมด"};

// The names kindName falls back on when the look has none of its own. The keys only view their
// characters, so a key must be a literal or something else that lives as long as the program.
const std::map<std::string_view, Texts> kindNames{
    {"jackpot",      boardWords::jackpot},
    {"multiplier",   boardWords::multiplier},
    {"multiwin",     {"EXTRA STOPS", "送灯", "THÊM ĐÈN", "LAMPU EKSTRA", "ไฟพิเศษ"}},
    {"all_light",    {"ALL LIGHTS", "大满贯", "SÁNG TẤT CẢ", "SEMUA LAMPU", "ไฟทุกดวง"}},
    {"all_red", allRed}, {"all_r", allRed}, {"all_green", allGreen}, {"all_g", allGreen},
    {"all_y",        {"ALL YELLOW", "黄灯全中", "TOÀN VÀNG", "SEMUA KUNING", "เหลืองทั้งหมด"}},
};

const Texts pressStart{"START sends the light round the ring. AUTO plays the same bets round after round.", "按“开始”跑灯，“自动”以相同投注连续游戏。",
    "BẮT ĐẦU cho đèn chạy. TỰ ĐỘNG lặp lại cược qua các ván.", "MULAI menjalankan lampu. OTOMATIS mengulang taruhan tiap putaran.",
    "“เริ่ม” ทำให้ไฟวิ่ง “อัตโนมัติ” เล่นเดิมพันเดิม ต่อเนื่อง"};
const Texts pressConfirm{"CONFIRM your bets before the countdown ends. Others are taken back.", "请在倒计时结束前确认投注，未确认的将被退回。",
    "XÁC NHẬN cược trước khi hết giờ. Cược chưa xác nhận được trả lại.", "KONFIRMASI taruhan sebelum waktu habis. Sisanya dikembalikan.",
    "ยืนยันเดิมพัน ก่อนหมดเวลา ส่วนที่ไม่ยืนยัน จะถูกคืน"};
const Texts lampPays{"The lamp on which it stops pays the stake on its box times the odds. Odds change every round.", "停灯图案按投注额乘以倍率派彩，倍率每局变化。",
    "Đèn dừng ở đâu, ô đó trả cược nhân tỷ lệ. Tỷ lệ đổi mỗi ván.", "Lampu tempat berhenti membayar taruhan kali pengalinya, yang berubah tiap putaran.",
    "ไฟหยุดที่ใด ช่องนั้นจ่าย เดิมพันคูณอัตราจ่าย ซึ่งเปลี่ยนทุกรอบ"};
const Texts sidePays{"Banker, player or tie is drawn beside it in every round.", "每局另开庄、闲、和。", "Mỗi ván còn mở thêm Cái, Con hoặc Hòa.",
    "Bankir, pemain, atau seri diundi terpisah tiap putaran.", "ทุกรอบจะออก เจ้ามือ ผู้เล่น หรือเสมอ แยกต่างหาก"};
const Texts timesWin{"Two lamps win, and pay 2, 3 or 5 times as much.", "跑灯停在两盏灯上，奖金均乘以2、3或5。", "Đèn dừng ở hai ô, tiền thắng nhân 2, 3 hoặc 5.",
    "Dua lampu menang, hadiahnya dikali 2, 3, atau 5.", "ไฟหยุดสองดวง เงินรางวัล คูณ 2, 3 หรือ 5"};
const Texts lightsMore{"The light stops on more lamps, which pay too.", "跑灯再停在其他灯上，同样派彩。", "Đèn dừng thêm ở ô khác, ô đó cũng trả thưởng.",
    "Lampu berhenti lagi di tempat lain, ikut dibayar.", "ไฟหยุดเพิ่มที่ดวงอื่น และจ่ายด้วย"};
const Texts colourPays{"Every symbol of this colour pays once.", "该颜色的每种图案各派彩一次。", "Mỗi biểu tượng màu này trả thưởng một lần.",
    "Tiap simbol warna ini dibayar sekali.", "สัญลักษณ์สีนี้ทุกแบบ จ่ายอย่างละหนึ่งครั้ง"};
const Texts allPay{"Every symbol on the ring pays once.", "灯圈上的每种图案各派彩一次。", "Mỗi biểu tượng trên vòng đèn trả thưởng một lần.",
    "Tiap simbol di lingkaran lampu dibayar sekali.", "สัญลักษณ์ทุกแบบบนวงไฟ จ่ายอย่างละหนึ่งครั้ง"};
const Texts sharedJackpot{"A jackpot round pays everybody # times his stake, on top of any win.", "彩金局另向每位玩家派发其投注额的#倍。",
    "Ván jackpot trả thêm cho mỗi người # lần tiền cược.", "Putaran jackpot membayar semua pemain # kali taruhannya, di luar kemenangan.",
    "รอบแจ็กพอต จ่ายทุกคนเพิ่ม # เท่า ของเดิมพัน"};

// Games with a clock explain the jackpot as a payment to everybody at the table; the others use
// the common text. The same flag picks the second step in addLightRules, so both pages describe
// the same way of playing.
const Texts& jackpotOf(const boards::BoardSpec& spec) { return spec.clock ? sharedJackpot : boardWords::jackpotPays; }

// The last case takes every kind not named before it, such as all_red or all_y. A new kind that
// isn't about a colour needs a branch of its own, or its row will say that every symbol of one
// colour pays.
const Texts& meaningOf(std::string_view kind, const boards::BoardSpec& spec) {
    return kind == "jackpot" ? jackpotOf(spec) : kind == "multiplier" ? timesWin : kind == "multiwin" ? lightsMore : kind == "all_light" ? allPay : colourPays;
}

// Draws a row for each special round.
void specialsPage(const RulesPage& page, const LightLook& look, const boards::BoardSpec& spec) {
    const auto kinds = std::get<boards::LightSpec>(spec.show).kinds();
    // The lambda draws the title on the plaque it is given and returns the explanation for that
    // row. Its return type is written out because a deduced one would drop the reference and copy
    // the Texts.
    specialRounds(page, kinds.size(), [&](std::size_t i, const Area& plaque) -> const Texts& {
        kindTitle(page.c, look, kinds[i], page.language, plaque);
        return meaningOf(kinds[i], spec);
    });
}

}  // namespace

// A name in the look wins over the common one, so a game can rename a shared kind. A kind found in
// neither map makes `at` throw std::out_of_range, so every new kind needs an entry in one of them.
std::string kindName(const LightLook& look, std::string_view kind, std::string_view language) {
    const auto own = look.kinds.find(kind);
    return in(own != look.kinds.end() ? own->second : kindNames.at(kind), language);
}

// `side` must be 0 for banker, 1 for player or 2 for tie, the order that LightLook::sideSigns uses
// too. It isn't checked.
std::string sideName(std::size_t side, std::string_view language) {
    static const Texts names[] = {{"BANKER", "庄", "CÁI", "BANKIR", "เจ้ามือ"}, {"PLAYER", "闲", "CON", "PEMAIN", "ผู้เล่น"},
                                  {"TIE", "和", "HÒA", "SERI", "เสมอ"}};
    return in(names[side], language);
}

// Page 1 explains a round in four or five steps, and the pages from 2 on explain the special
// rounds. The drawings refer to both `look` and `spec` whenever they run, so both must outlive the
// gallery; `ground` is copied into each of them.
void addLightRules(Gallery& gallery, const boards::BoardSpec& spec, const LightLook& look) {
    const Drawing ground = cachedDrawing([&look](Layer& sheet) {
        // The whole scene, even what the header hides: some scenery is laid out from the picture's edges.
        Layer whole(sheet, Area{0, 0, 960, 640});
        look.scene(whole);
        whole.put(sheet);
    });
    addBelowHeader(gallery, numbered(spec.guide.page, 1), [=, &look, &spec](cairo_t* c, std::string_view language) {
        const RulesPage page(c, look.table, ground, language, tableWords::howTitle);
        // Only pointers are collected, which stay valid because they lead to constants or into the
        // look. The second step depends on the clock: players confirm their bets before a
        // countdown, or press START themselves.
        std::vector<const Texts*> steps{&boardWords::tapBox, spec.clock ? &pressConfirm : &pressStart, &lampPays, &sidePays};
        if (look.lastStep) steps.push_back(look.lastStep);
        // Rows are counted from 0 but numbered from 1. Four steps are written at size 25; a
        // lastStep makes five, which share the page in lower rows, so the size drops to 21.
        for (std::size_t i = 0; i < steps.size(); ++i) page.step(int(i) + 1, *steps[i], rulesRow(i, steps.size()), steps.size() > 4 ? 21 : 25);
    });
    // With guide.pages at 3 this adds pages 2 and 3, and with 1 it adds none. `number` is captured
    // by value, as the loop has moved on by the time a page is drawn.
    for (int number = 2; number <= spec.guide.pages; ++number)
        addBelowHeader(gallery, numbered(spec.guide.page, number), [=, &look, &spec](cairo_t* c, std::string_view language) {
            const RulesPage page(c, look.table, ground, language, boardWords::specialsTitle);
            // The game's own function gets the page number and can spread its rules over several
            // pages. specialsPage gets none and puts all kinds on one page, so it suits games with
            // two pages.
            look.specials ? look.specials(page, look, spec, number) : specialsPage(page, look, spec);
        });
}

}  // namespace art
