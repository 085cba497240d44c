// The words in the pictures of slot games. `#` stands for a number of the game.
#pragma once

#include "media/paint/Texts.h"

namespace art::words {

// Holds the wording of slot pictures in five languages, in the fixed order English, Chinese,
// Vietnamese, Indonesian, Thai. The short entries are labels and headings, and the whole sentences
// explain a game's rules. An entry with a `#` is complete only once a number has taken its place.
// Several rules are alternatives for games that differ in one point, so the one chosen has to
// match how the game plays. A change of meaning has to be made in all five languages.
constexpr Texts lines{"LINES", "线数", "DÒNG", "GARIS", "ไลน์"};
constexpr Texts lineBet{"LINE BET", "单线投注", "CƯỢC DÒNG", "TARUHAN", "เดิมพัน"};
constexpr Texts totalBet{"BET", "总投注", "CƯỢC", "TOTAL", "รวม"};
constexpr Texts win{"WIN", "赢得", "THẮNG", "MENANG", "ชนะ"};
constexpr Texts spin{"SPIN", "旋转", "QUAY", "PUTAR", "หมุน"};
constexpr Texts stop{"STOP", "停止", "DỪNG", "STOP", "หยุด"};
constexpr Texts automatic{"AUTO", "自动", "TỰ ĐỘNG", "OTOMATIS", "อัตโนมัติ"};
// Shares its other four wordings with `twice` and `doubleUp`; only the English differs. A picture
// with two of them would repeat one word in those languages.
constexpr Texts gamble{"GAMBLE", "翻倍", "NHÂN ĐÔI", "GANDAKAN", "ดับเบิล"};
constexpr Texts goBack{"BACK", "返回", "TRỞ LẠI", "KEMBALI", "กลับ"};
constexpr Texts goOn{"CONTINUE", "继续", "TIẾP TỤC", "LANJUT", "ต่อไป"};
constexpr Texts freeGames{"FREE GAMES", "免费游戏", "LƯỢT MIỄN PHÍ", "GAME GRATIS", "เกมฟรี"};
constexpr Texts multiplier{"MULTIPLIER", "倍数", "HỆ SỐ NHÂN", "PENGALI", "ตัวคูณ"};
constexpr Texts bonus{"BONUS", "奖励游戏", "THƯỞNG", "BONUS", "โบนัส"};
constexpr Texts totalWin{"TOTAL WIN", "总赢额", "TỔNG THẮNG", "TOTAL MENANG", "รางวัลรวม"};
constexpr Texts gameWin{"FIRST SPIN", "触发局赢额", "VÒNG ĐẦU", "PUTARAN AWAL", "รอบแรก"};
// Equal to `freeGames` but for the Chinese, which adds that an amount won is meant. Merging the
// two would lose that.
constexpr Texts featureWin{"FREE GAMES", "免费游戏赢额", "LƯỢT MIỄN PHÍ", "GAME GRATIS", "เกมฟรี"};
constexpr Texts red{"RED", "红", "ĐỎ", "MERAH", "แดง"};
constexpr Texts black{"BLACK", "黑", "ĐEN", "HITAM", "ดำ"};
constexpr Texts takeWin{"TAKE WIN", "领取奖金", "NHẬN THƯỞNG", "AMBIL", "รับรางวัล"};
constexpr Texts colourWin{"COLOUR PAYS", "猜中颜色", "ĐÚNG MÀU", "WARNA BENAR", "ทายสีถูก"};
constexpr Texts suitWin{"SUIT PAYS", "猜中花色", "ĐÚNG CHẤT", "SIMBOL BENAR", "ทายดอกถูก"};
constexpr Texts bank{"YOUR WIN", "当前奖金", "ĐANG GIỮ", "MENANG ANDA", "รางวัลของคุณ"};
constexpr Texts lastCards{"LAST CARDS", "最近开牌", "CÁC LÁ TRƯỚC", "KARTU TERAKHIR", "ไพ่ล่าสุด"};
constexpr Texts collect{"COLLECT", "领取", "NHẬN", "AMBIL", "รับ"};
constexpr Texts twice{"DOUBLE", "翻倍", "NHÂN ĐÔI", "GANDAKAN", "ดับเบิล"};
constexpr Texts touchToPlay{"TOUCH TO PLAY", "点击开始游戏", "CHẠM ĐỂ CHƠI", "SENTUH UNTUK MAIN", "แตะเพื่อเล่น"};
constexpr Texts payTable{"PAY TABLE", "赔付表", "BẢNG TRẢ THƯỞNG", "TABEL BAYARAN", "ตารางจ่ายรางวัล"};
constexpr Texts payLines{"PAY LINES", "赔付线", "DÒNG THƯỞNG", "GARIS BAYARAN", "ไลน์จ่ายรางวัล"};
constexpr Texts features{"FEATURES", "特色玩法", "TÍNH NĂNG", "FITUR", "ฟีเจอร์"};
constexpr Texts doubleUp{"DOUBLE-UP", "翻倍", "NHÂN ĐÔI", "GANDAKAN", "ดับเบิล"};
constexpr Texts jackpots{"JACKPOTS", "彩金", "HŨ THƯỞNG", "JACKPOT", "แจ็คพอต"};
// A heading of its own, not the sum of `jackpots` and `doubleUp`: Vietnamese drops THƯỞNG here,
// and Indonesian shortens GANDAKAN to GANDA.
constexpr Texts jackpotsAndDoubleUp{"JACKPOTS AND DOUBLE-UP", "彩金与翻倍", "HŨ VÀ NHÂN ĐÔI", "JACKPOT DAN GANDA",
                                    "แจ็คพอตและดับเบิล"};
// Wins on one line don't add up: with a line bet of 2, a line that could pay 5 or 20 pays 20 x 2 =
// 40. The Chinese also says that the run must be unbroken and begin in the leftmost column.
constexpr Texts ruleLines{
    "Equal symbols on a played line pay from the left. Each line pays its highest win, times the line bet.",
    "相同图案从最左列起连续出现在已选线上即可获奖。每条线只付最高奖，按单线投注倍数计算。",
    "Biểu tượng giống nhau trên dòng đã chọn được trả từ trái sang. Mỗi dòng trả giải cao nhất, nhân với cược dòng.",
    "Simbol sama pada garis terpilih dibayar dari kiri. Tiap garis membayar menang tertinggi, dikali taruhan garis.",
    "สัญลักษณ์เหมือนกันบนไลน์ที่เล่นจ่ายจากซ้ายไปขวา แต่ละไลน์จ่ายรางวัลสูงสุด คูณเดิมพันต่อไลน์"};
// For games where part of a line pays nothing. It takes the place of `ruleLines`, whose run from
// the left and highest win have no meaning there.
constexpr Texts ruleWholeLines{"A line pays when all its cells show the same symbol, times the line bet.", "一条线上所有格子图案相同即可获奖，按单线投注倍数计算。",
                               "Một dòng trả thưởng khi mọi ô của nó giống nhau, nhân với cược dòng.",
                               "Sebuah garis membayar bila semua selnya sama, dikali taruhan garis.",
                               "ไลน์จ่ายเมื่อทุกช่องเป็นสัญลักษณ์เดียวกัน คูณเดิมพันต่อไลน์"};
// One of four wild rules, which differ in their exceptions. This one leaves out the scatter alone,
// `ruleWildForAll` nothing, `ruleWildButBonus` two symbols, and `ruleWildOnLines` whatever doesn't
// pay on lines.
constexpr Texts ruleWild{"The wild stands for every symbol but the scatter.", "百搭图案可代替除分散图案外的所有图案。",
                         "Biểu tượng Wild thay cho mọi biểu tượng trừ Scatter.",
                         "Wild menggantikan semua simbol kecuali Scatter.", "ไวลด์แทนได้ทุกสัญลักษณ์ ยกเว้นสแคตเตอร์"};
constexpr Texts ruleWildForAll{"The wild stands for every symbol.", "百搭图案可代替所有图案。",
                               "Biểu tượng Wild thay cho mọi biểu tượng.", "Wild menggantikan semua simbol.",
                               "ไวลด์แทนได้ทุกสัญลักษณ์"};
constexpr Texts ruleWildOnLines{"The wild stands for every symbol that pays on lines.", "百搭图案可代替所有连线派彩的图案。",
                                "Wild thay cho mọi biểu tượng trả thưởng trên dòng.", "Wild menggantikan semua simbol yang membayar pada garis.",
                                "ไวลด์แทนได้ทุกสัญลักษณ์ที่จ่ายบนไลน์"};
constexpr Texts ruleWildButBonus{"The wild stands for every symbol but scatter and bonus.",
                                 "百搭图案可代替除分散图案和奖励图案外的所有图案。",
                                 "Biểu tượng Wild thay cho mọi biểu tượng trừ Scatter và Bonus.",
                                 "Wild menggantikan semua simbol kecuali Scatter dan Bonus.",
                                 "ไวลด์แทนได้ทุกสัญลักษณ์ ยกเว้นสแคตเตอร์และโบนัส"};
// The base is the whole bet, not the line bet as in `ruleLines`. With 20 lines at 2 the whole bet
// is 40, so a scatter pay of 5 gives 200, where a line pay of 5 gives 10.
constexpr Texts ruleScatter{"Scatters pay anywhere, times the whole bet.",
                            "分散图案出现在任意位置均可获奖，按总投注倍数计算。",
                            "Scatter trả thưởng ở mọi vị trí, nhân với tổng cược.",
                            "Scatter membayar di mana saja, dikali total taruhan.", "สแคตเตอร์จ่ายทุกตำแหน่ง คูณเดิมพันรวม"};
// The number is the games won. The three scatters are fixed in the text, so it doesn't fit a game
// that asks for another count.
constexpr Texts ruleFree{
    "Three scatters win # free games. They can be won again.", "三个分散图案赢得#次免费游戏，并可再次触发。",
    "Ba Scatter thưởng # lượt miễn phí và có thể thắng lại.",
    "Tiga Scatter memberi # game gratis dan bisa didapat lagi.", "สแคตเตอร์สามตัวได้เกมฟรี # ครั้ง และรับซ้ำได้"};
// Has its own number for scatters that come during free games, as it may differ from the one in
// `ruleFree`: 15 at first and 5 more, for example.
constexpr Texts ruleFreeAgain{"In free games three scatters win # more.", "免费游戏中三个分散图案再赢得#次。",
                              "Trong lượt miễn phí, ba Scatter thưởng thêm # lượt.",
                              "Dalam game gratis, tiga Scatter memberi # game lagi.", "ในเกมฟรี สแคตเตอร์สามตัวได้เพิ่มอีก # ครั้ง"};
// The limit counts games won, not games left. With a limit of 100, a player who has won 100 and
// played 60 gets no more.
constexpr Texts ruleMostFree{"After # free games have been won, no more are added.", "累计赢得#次免费游戏后不再增加。",
                             "Sau khi đã thắng # lượt miễn phí sẽ không cộng thêm nữa.",
                             "Setelah # game gratis dimenangkan, tidak ada tambahan lagi.", "เมื่อได้เกมฟรีครบ # ครั้งแล้วจะไม่เพิ่มอีก"};
constexpr Texts ruleScatterStage{"Three scatters start the bonus, where you pick # times.", "三个分散图案开启奖励游戏，可选择#次。",
                                 "Ba Scatter mở vòng thưởng, nơi bạn được chọn # lần.",
                                 "Tiga Scatter membuka bonus, tempat Anda memilih # kali.", "สแคตเตอร์สามตัวเริ่มโบนัส ให้คุณเลือก # ครั้ง"};
// Unlike `ruleScatterStage`, it promises that the bonus can also start during free games. In both,
// the number counts picks.
constexpr Texts ruleWildStage{"Three wilds anywhere start the bonus, in free games too. There you pick # times.",
                              "任意位置三个百搭图案开启奖励游戏（免费游戏中亦可），可选择#次。",
                              "Ba Wild ở bất kỳ đâu mở vòng thưởng, kể cả trong lượt miễn phí. Bạn được chọn # lần.",
                              "Tiga Wild di mana saja membuka bonus, juga dalam game gratis. Anda memilih # kali.",
                              "ไวลด์สามตัวที่ใดก็ได้เริ่มโบนัส รวมถึงในเกมฟรี ให้คุณเลือก # ครั้ง"};
// The number is what the player holds before the first pick. `rulePickGames` gives the most that
// one pick can win, so the two take different numbers.
constexpr Texts rulePickMoreGames{"You have # free games, and a pick may add more.", "起始为#次免费游戏，选择可增加次数。",
                                  "Bạn có # lượt miễn phí, mỗi lần chọn có thể thêm lượt.",
                                  "Anda mendapat # game gratis, dan pilihan bisa menambahnya.", "เริ่มที่เกมฟรี # ครั้ง และการเลือกอาจเพิ่มได้อีก"};
constexpr Texts rulePickGames{"A pick may win up to # free games.", "每次选择最多可赢得#次免费游戏。",
                              "Mỗi lần chọn có thể thắng tới # lượt miễn phí.", "Satu pilihan bisa memberi hingga # game gratis.",
                              "การเลือกแต่ละครั้งอาจได้เกมฟรีสูงสุด # ครั้ง"};
// "Their" means the free games, so a sentence that names them has to come first, such as
// `rulePickMoreGames`. Four languages write the x themselves and Chinese puts 倍 after the number,
// so the number must come bare.
constexpr Texts rulePickTimes{"Their multiplier begins at x#, and a pick may raise it.", "奖金倍数从#倍起，选择可提高倍数。",
                              "Hệ số nhân bắt đầu từ x# và có thể tăng khi chọn.",
                              "Pengalinya mulai dari x#, dan pilihan bisa menaikkannya.", "ตัวคูณเริ่มที่ x# และการเลือกอาจเพิ่มได้"};
constexpr Texts rulePickMoney{"A pick may win up to # times the whole bet.", "每次选择最多可赢得总投注的#倍。",
                              "Mỗi lần chọn có thể thắng tới # lần tổng cược.", "Satu pilihan bisa memberi hingga # kali total taruhan.",
                              "การเลือกแต่ละครั้งอาจได้สูงสุด # เท่าของเดิมพันรวม"};
// Drawn anew for each free game: wins of 10 in games that draw x2 and x5 pay 20 and 50. In
// `ruleOneMultiplier` a single draw holds for them all.
constexpr Texts ruleOwnMultiplier{"Each free game draws a multiplier of up to x# for its wins.", "每次免费游戏都会抽取最高#倍的奖金倍数。",
                                  "Mỗi lượt miễn phí có một hệ số nhân riêng, tối đa x#.",
                                  "Tiap game gratis mengundi pengali hingga x# untuk kemenangannya.",
                                  "เกมฟรีแต่ละครั้งสุ่มตัวคูณรางวัลสูงสุด x#"};
// The number is the count of cells that starts the fever; the three spins are fixed in the text.
// Lines are paid after the last of them, by what the held symbol covers.
constexpr Texts ruleFever{
    "One symbol in # cells starts a fever: three more spins, in which it stays wherever it comes. Then every line that it covers pays.",
    "同一图案占据#格即进入狂热：再转三次，该图案出现后便会保留，最后它覆盖的每条线都派彩。",
    "Một biểu tượng chiếm # ô mở Cơn Sốt: thêm ba lượt quay, hiện ở đâu thì giữ lại ở đó. Sau cùng mọi dòng nó phủ đều được trả.",
    "Satu simbol di # sel memulai demam: tiga putaran lagi, dan simbol itu menetap di mana pun muncul. Lalu tiap garis yang ditutupinya dibayar.",
    "สัญลักษณ์เดียวกัน # ช่องเริ่มฟีเวอร์: หมุนอีกสามครั้ง ออกช่องไหนค้างช่องนั้น แล้วจ่ายทุกไลน์ที่มันคลุม"};
// Four scatters give four runs of the light, and each stop may pay up to the number times the
// whole bet. So the number is the top prize of one stop, not of the whole feature.
constexpr Texts ruleLight{
    "Three or more scatters send a light round the ring, once for each. Where it rests it pays up to # times the whole bet.",
    "三个或更多分散图案让灯光绕圈奔跑，每个图案一次。停下之处最高派发总投注的#倍。",
    "Ba Scatter trở lên thả ánh sáng chạy quanh vòng, mỗi Scatter một lần. Nơi nó dừng trả đến # lần tổng cược.",
    "Tiga Scatter atau lebih melepas cahaya mengitari lingkaran, sekali untuk tiap Scatter. Tempatnya berhenti membayar hingga # kali total taruhan.",
    "สแคตเตอร์สามตัวขึ้นไปส่งแสงวิ่งรอบวง ตัวละหนึ่งรอบ จุดที่หยุดจ่ายสูงสุด # เท่าของเดิมพันรวม"};
constexpr Texts ruleMoreWilds{"The reels of free games hold more wilds.", "免费游戏的转轴上有更多百搭。", "Các cột trong lượt miễn phí có nhiều Wild hơn.",
                              "Gulungan game gratis memuat lebih banyak Wild.", "วงล้อของเกมฟรีมีไวลด์มากขึ้น"};
// The factor is the number, whatever the name suggests: a win of 10 counts as 30 with 3, but as 20
// with 2.
constexpr Texts ruleTripled{"Every win in free games counts # times.", "免费游戏中的所有奖金均乘以#。",
                            "Mọi giải trong lượt miễn phí được nhân #.", "Semua menang dalam game gratis dikali #.",
                            "ทุกรางวัลในเกมฟรีคูณ #"};
// "They" means the free games, so the English needs a sentence before it that names them.
constexpr Texts ruleOneMultiplier{"They begin by drawing a multiplier of up to x# for all their wins.", "免费游戏开始时抽取最高#倍的倍数，适用于其中所有奖金。",
                                  "Khi bắt đầu, một hệ số tối đa x# được rút cho mọi khoản thắng trong đó.",
                                  "Di awal diundi satu pengali hingga x# untuk semua kemenangannya.",
                                  "เมื่อเริ่มจะสุ่มตัวคูณสูงสุด x# สำหรับทุกรางวัลในเกมฟรี"};
// Has no `#`, so the count has to be drawn beside the label. The Chinese opens with the counter 次,
// which reads right only just after a number, as in 8次免费游戏剩余. The same goes for `gamesWon`.
constexpr Texts gamesLeft{"FREE GAMES LEFT", "次免费游戏剩余", "LƯỢT MIỄN PHÍ CÒN LẠI", "GAME GRATIS TERSISA", "เกมฟรีที่เหลือ"};
constexpr Texts gamesWon{"FREE GAMES WON", "次免费游戏已赢得", "LƯỢT MIỄN PHÍ VỪA THẮNG", "GAME GRATIS DIDAPAT", "เกมฟรีที่ได้รับ"};
constexpr Texts allPrizesTimes{"ALL PRIZES x#", "所有奖金 x#", "MỌI GIẢI THƯỞNG x#", "SEMUA HADIAH x#", "ทุกรางวัล x#"};
// Ends at the x, so the factor has to be put right after it, where `allPrizesTimes` has a `#`.
constexpr Texts prizesTimes{"PRIZES x", "奖金 x", "THƯỞNG x", "HADIAH x", "รางวัล x"};
constexpr Texts ruleWildReel{"In free games whole reels turn wild.", "免费游戏中会有整列变为百搭。",
                             "Trong lượt miễn phí, cả cột trở thành Wild.",
                             "Dalam game gratis, seluruh gulungan menjadi Wild.", "ในเกมฟรี วงล้อทั้งแถวกลายเป็นไวลด์"};
constexpr Texts ruleGamble{"After a win you may stake it on a card. A wrong guess loses it.",
                           "获奖后可用奖金猜牌翻倍，猜错则失去奖金。",
                           "Sau khi thắng, bạn có thể cược tiền thắng vào một lá bài. Đoán sai là mất.",
                           "Setelah menang, Anda boleh mempertaruhkannya pada kartu. Tebakan salah berarti hilang.",
                           "เมื่อชนะ คุณเดิมพันรางวัลกับไพ่ได้ ทายผิดจะเสียรางวัลนั้น"};
// Steps and factors are written into all five texts, not filled in, so a change to them means
// editing each. The nth toss pays x2n with a chance of one in 2n. The third, for example, pays x6
// one time in six, so a stake of 10 returns 10 on average.
constexpr Texts ruleToss{
    "After a win you may stake it on a coin, up to six times. The tosses pay x2, x4 and so on to x12; the chance of each is one in that many. A wrong guess loses all.",
    "获奖后可用奖金猜硬币，最多六次。各次依次赔2倍、4倍直至12倍，猜中机会为该倍数分之一。猜错则全部失去。",
    "Sau khi thắng, bạn có thể cược vào đồng xu tối đa sáu lần. Các lần tung trả x2, x4 cho đến x12; cơ hội thắng là một trên hệ số đó. Đoán sai là mất hết.",
    "Setelah menang, Anda boleh bertaruh pada koin hingga enam kali. Lemparan membayar x2, x4 sampai x12; peluangnya satu banding angka itu. Tebakan salah berarti semua hilang.",
    "เมื่อชนะ คุณเดิมพันรางวัลกับเหรียญได้สูงสุดหกครั้ง จ่าย x2, x4 ไปจนถึง x12 โอกาสชนะคือหนึ่งในจำนวนเท่านั้น ทายผิดจะเสียทั้งหมด"};
// The scheme of `ruleToss` with five steps, hence the end at x10. It also promises that the open
// card doesn't change the chance: the first guess wins one time in two even on a very high or low
// card.
constexpr Texts ruleLadder{
    "After a win you may guess up to five times whether a card is higher or lower. The steps pay x2, x4 and so on to x10; the chance of each is one in that many, whichever card lies open. A wrong guess loses all.",
    "获奖后可猜大小，最多五次。各次依次赔2倍、4倍直至10倍；无论亮出哪张牌，猜中机会均为该倍数分之一。猜错则全部失去。",
    "Sau khi thắng, bạn có thể đoán lớn hay nhỏ tối đa năm lần. Các bậc trả x2, x4 cho đến x10; cơ hội thắng là một trên hệ số đó, dù lá nào đang mở. Đoán sai là mất hết.",
    "Setelah menang, Anda boleh menebak besar atau kecil hingga lima kali. Tiap langkah membayar x2, x4 sampai x10; peluangnya satu banding angka itu, apa pun kartu yang terbuka. Tebakan salah berarti semua hilang.",
    "เมื่อชนะ คุณทายสูงหรือต่ำได้สูงสุดห้าครั้ง จ่าย x2, x4 ไปจนถึง x10 โอกาสชนะคือหนึ่งในจำนวนเท่านั้น ไม่ว่าไพ่ที่เปิดจะเป็นใบใด ทายผิดจะเสียทั้งหมด"};
constexpr Texts ruleJackpots{
    "Jackpots can fall on any spin, with every bet.", "任何投注、任何一次旋转都有机会赢得彩金。",
    "Hũ có thể nổ ở bất kỳ vòng quay nào, với mọi mức cược.",
    "Jackpot bisa jatuh pada putaran mana pun, dengan taruhan apa pun.", "แจ็คพอตออกได้ทุกการหมุน ทุกเดิมพัน"};

}  // namespace art::words
