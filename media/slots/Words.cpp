/*
 * Looks up the texts for pictures in a fixed table with one row for a text and one column for a
 * language. The first `word` picks row and column and returns a copy; the second calls it and puts
 * a number into that copy. The table is constant, so calls share no changing state and may come
 * from several threads at once. A row needs all five strings, since a left-out one would be a null
 * pointer, from which no `std::string` can be made.
 */
#include "media/slots/Words.h"

#include <algorithm>
#include <array>

namespace art {

// In the order of `Word`: English, Chinese, Vietnamese, Indonesian, Thai.
static constexpr std::array<const char*, 5> words[] = {
    {"LINES", "线数", "DÒNG", "GARIS", "ไลน์"},
    {"LINE BET", "单线投注", "CƯỢC DÒNG", "TARUHAN", "เดิมพัน"},
    {"BET", "总投注", "CƯỢC", "TOTAL", "รวม"},
    {"WIN", "赢得", "THẮNG", "MENANG", "ชนะ"},
    {"SPIN", "旋转", "QUAY", "PUTAR", "หมุน"},
    {"STOP", "停止", "DỪNG", "STOP", "หยุด"},
    {"AUTO", "自动", "TỰ ĐỘNG", "OTOMATIS", "อัตโนมัติ"},
    {"GAMBLE", "翻倍", "NHÂN ĐÔI", "GANDAKAN", "ดับเบิล"},
    {"BACK", "返回", "TRỞ LẠI", "KEMBALI", "กลับ"},
    {"CONTINUE", "继续", "TIẾP TỤC", "LANJUT", "ต่อไป"},
    {"FREE GAMES", "免费游戏", "LƯỢT MIỄN PHÍ", "GAME GRATIS", "เกมฟรี"},
    {"TOTAL WIN", "总赢额", "TỔNG THẮNG", "TOTAL MENANG", "รางวัลรวม"},
    {"FIRST SPIN", "触发局赢额", "VÒNG ĐẦU", "PUTARAN AWAL", "รอบแรก"},
    {"FREE GAMES", "免费游戏赢额", "LƯỢT MIỄN PHÍ", "GAME GRATIS", "เกมฟรี"},
    {"RED", "红", "ĐỎ", "MERAH", "แดง"},
    {"BLACK", "黑", "ĐEN", "HITAM", "ดำ"},
    {"TAKE WIN", "领取奖金", "NHẬN THƯỞNG", "AMBIL", "รับรางวัล"},
    {"COLOUR PAYS", "猜中颜色", "ĐÚNG MÀU", "WARNA BENAR", "ทายสีถูก"},
    {"SUIT PAYS", "猜中花色", "ĐÚNG CHẤT", "SIMBOL BENAR", "ทายดอกถูก"},
    {"YOUR WIN", "当前奖金", "ĐANG GIỮ", "MENANG ANDA", "รางวัลของคุณ"},
    {"LAST CARDS", "最近开牌", "CÁC LÁ TRƯỚC", "KARTU TERAKHIR", "ไพ่ล่าสุด"},
    {"COLLECT", "领取", "NHẬN", "AMBIL", "รับ"},
    {"DOUBLE", "翻倍", "NHÂN ĐÔI", "GANDAKAN", "ดับเบิล"},
    {"PAY TABLE", "赔付表", "BẢNG TRẢ THƯỞNG", "TABEL BAYARAN", "ตารางจ่ายรางวัล"},
    {"PAY LINES", "赔付线", "DÒNG THƯỞNG", "GARIS BAYARAN", "ไลน์จ่ายรางวัล"},
    {"FREE GAMES", "免费游戏", "LƯỢT MIỄN PHÍ", "GAME GRATIS", "เกมฟรี"},
    {"JACKPOTS AND DOUBLE-UP", "彩金与翻倍", "HŨ VÀ NHÂN ĐÔI", "JACKPOT DAN GANDA", "แจ็คพอตและดับเบิล"},
    {"Equal symbols on a played line pay from the left. Each line pays its highest win, times the line bet.",
     "相同图案从最左列起连续出现在已选线上即可获奖。每条线只付最高奖，按单线投注倍数计算。",
     "Biểu tượng giống nhau trên dòng đã chọn được trả từ trái sang. Mỗi dòng trả giải cao nhất, nhân với cược dòng.",
     "Simbol sama pada garis terpilih dibayar dari kiri. Tiap garis membayar menang tertinggi, dikali taruhan garis.",
     "สัญลักษณ์เหมือนกันบนไลน์ที่เล่นจ่ายจากซ้ายไปขวา แต่ละไลน์จ่ายรางวัลสูงสุด คูณเดิมพันต่อไลน์"},
    {"The wild stands for every symbol but the scatter.", "百搭图案可代替除分散图案外的所有图案。",
     "Biểu tượng Wild thay cho mọi biểu tượng trừ Scatter.", "Wild menggantikan semua simbol kecuali Scatter.",
     "ไวลด์แทนได้ทุกสัญลักษณ์ ยกเว้นสแคตเตอร์"},
    {"Scatters pay anywhere, times the whole bet.", "分散图案出现在任意位置均可获奖，按总投注倍数计算。",
     "Scatter trả thưởng ở mọi vị trí, nhân với tổng cược.", "Scatter membayar di mana saja, dikali total taruhan.",
     "สแคตเตอร์จ่ายทุกตำแหน่ง คูณเดิมพันรวม"},
    {"Three scatters win # free games. They can be won again.", "三个分散图案赢得#次免费游戏，并可再次触发。",
     "Ba Scatter thưởng # lượt miễn phí và có thể thắng lại.",
     "Tiga Scatter memberi # game gratis dan bisa didapat lagi.", "สแคตเตอร์สามตัวได้เกมฟรี # ครั้ง และรับซ้ำได้"},
    {"Every win in free games counts # times.", "免费游戏中的所有奖金均乘以#。",
     "Mọi giải trong lượt miễn phí được nhân #.", "Semua menang dalam game gratis dikali #.", "ทุกรางวัลในเกมฟรีคูณ #"},
    {"In free games whole reels turn wild.", "免费游戏中会有整列变为百搭。",
     "Trong lượt miễn phí, cả cột trở thành Wild.", "Dalam game gratis, seluruh gulungan menjadi Wild.",
     "ในเกมฟรี วงล้อทั้งแถวกลายเป็นไวลด์"},
    {"After a win you may stake it on a card. A wrong guess loses it.", "获奖后可用奖金猜牌翻倍，猜错则失去奖金。",
     "Sau khi thắng, bạn có thể cược tiền thắng vào một lá bài. Đoán sai là mất.",
     "Setelah menang, Anda boleh mempertaruhkannya pada kartu. Tebakan salah berarti hilang.",
     "เมื่อชนะ คุณเดิมพันรางวัลกับไพ่ได้ ทายผิดจะเสียรางวัลนั้น"},
    {"Jackpots can fall on any spin, with every bet.", "任何投注、任何一次旋转都有机会赢得彩金。",
     "Hũ có thể nổ ở bất kỳ vòng quay nào, với mọi mức cược.",
     "Jackpot bisa jatuh pada putaran mana pun, dengan taruhan apa pun.", "แจ็คพอตออกได้ทุกการหมุน ทุกเดิมพัน"},
};

// The enumerator's numeric value is the row, and the position of the language's code is the
// column. `Word::spin` with "vi" reads row 4, column 2: "QUAY".
std::string word(Word word, std::string_view language) {
    // These codes must keep the order of the table's columns. A new language needs a code here, a
    // wider array and one more string in each row.
    constexpr std::array<std::string_view, 5> codes{"eng", "zh-cn", "vi", "id", "th"};
    // The code has to match exactly, including case: "zh" or "ZH-CN" is not found. `find` then
    // returns the end, which makes `place` 5.
    const auto place = std::size_t(std::find(codes.begin(), codes.end(), language) - codes.begin());
    // A `place` of 5 is past the last column, so an unknown or empty language falls back to column
    // 0, English.
    return words[std::size_t(word)][place < codes.size() ? place : 0];
}

// The parameter is not called `word` here, because that would hide the function called below.
std::string word(Word name, std::string_view language, int number) {
    std::string text = word(name, language);
    // Only the first `#` is replaced, and the text grows as needed: "# free games" with 12 becomes
    // "12 free games". The text must contain a `#`; without one, `find` returns `npos` and
    // `replace` throws `std::out_of_range`.
    return text.replace(text.find('#'), 1, std::to_string(number));
}

}  // namespace art
