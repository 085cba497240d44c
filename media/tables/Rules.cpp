// The rules, in six pages: how to bet, what numbers and groups pay, the zero, the buttons, what a win is. Bets are
// shown on the game's own cloth, and pay by how many numbers they cover.
#include "media/paint/Text.h"
#include "media/paint/Texts.h"
#include "media/tables/Chips.h"
#include "media/tables/TableArt.h"

namespace art {

namespace {

// Every entry lists its words in the same order: English, Chinese, Vietnamese, Indonesian, Thai. A
// string in another place would appear under the wrong language.
constexpr Texts howTitle{"HOW TO PLAY", "玩法", "CÁCH CHƠI", "CARA BERMAIN", "วิธีเล่น"};
constexpr Texts numbersTitle{"BETS ON NUMBERS", "数字投注", "CƯỢC SỐ", "TARUHAN ANGKA", "เดิมพันตัวเลข"};
constexpr Texts groupsTitle{"BETS ON GROUPS", "组合投注", "CƯỢC NHÓM", "TARUHAN KELOMPOK", "เดิมพันกลุ่ม"};
constexpr Texts zeroTitle{"THE ZERO", "零", "SỐ 0", "ANGKA NOL", "เลขศูนย์"};
constexpr Texts betsTitle{"YOUR BETS", "您的投注", "CƯỢC CỦA BẠN", "TARUHAN ANDA", "เดิมพันของคุณ"};
constexpr Texts winsTitle{"YOUR WIN", "您的奖金", "TIỀN THẮNG", "KEMENANGAN", "รางวัลของคุณ"};

// howToPlay numbers these by their index, so their order is the order of play. Its loop runs to
// exactly three, and a row of chip stacks stands below the last step.
constexpr Texts howSteps[] = {
    {"Choose a chip.", "选择筹码。", "Chọn một chip.", "Pilih keping.", "เลือกชิป"},
    {"Touch a field to lay the chip there. Every touch adds one.", "点击投注区放下筹码，每点一次加一枚。",
     "Chạm vào một ô để đặt chip. Mỗi lần chạm thêm một chip.",
     "Sentuh bidang untuk menaruh keping. Tiap sentuhan menambah satu.", "แตะช่องเพื่อวางชิป แตะแต่ละครั้ง เพิ่มหนึ่งชิป"},
    {"Spin the wheel. The number on which the ball rests wins.", "转动轮盘，小球停下的数字获胜。",
     "Quay bánh xe. Số nơi bi dừng lại sẽ thắng.", "Putar roda. Angka tempat bola berhenti menang.",
     "หมุนวงล้อ ลูกบอลหยุดที่เลขใด เลขนั้นชนะ"}};

constexpr Texts zeroRule{
    "The zero is green: neither red nor black, odd nor even, low nor high. When it comes, bets on groups lose.",
    "零为绿色，不属于红黑、单双、大小。开出零时，组合投注均输。",
    "Số 0 màu xanh: không đỏ, không đen, không chẵn, không lẻ. Khi ra số 0, các cược nhóm đều thua.",
    "Nol berwarna hijau: bukan merah, hitam, ganjil, atau genap. Saat nol keluar, taruhan kelompok kalah.",
    "เลขศูนย์เป็นสีเขียว ไม่นับเป็น แดง ดำ คู่ หรือคี่ เมื่อออกศูนย์ เดิมพันกลุ่มแพ้"};
// Shown only when halfBackOnZero is set for the game. It stands right below zeroRule and continues
// it, so it makes sense only after the sentence that bets on groups lose.
constexpr Texts halfBack{"Of bets on red, black, odd and even you then get half back.",
                         "投注红、黑、单、双可退回一半。", "Cược đỏ, đen, chẵn, lẻ được hoàn lại một nửa.",
                         "Taruhan merah, hitam, ganjil, dan genap kembali separuh.", "เดิมพัน แดง ดำ คู่ คี่ ได้คืนครึ่งหนึ่ง"};
constexpr Texts zeroBets{"You can bet on the zero itself, and on its borders with other numbers.",
                         "您可以投注零，也可以投注零与相邻数字的边线。",
                         "Bạn có thể cược số 0 và các đường biên của nó.",
                         "Anda bisa bertaruh pada nol dan pada garis batasnya.", "คุณเดิมพันเลขศูนย์ และเส้นขอบของมันได้"};

constexpr Texts betRules[] = {
    {"Hold a field to take its chips back.", "长按投注区可收回筹码。", "Giữ một ô để lấy lại chip.",
     "Tahan bidang untuk mengambil kembali keping.", "กดช่องค้างไว้ เพื่อนำชิปคืน"},
    {"CLEAR takes all chips back.", "“清除”收回全部筹码。", "XÓA lấy lại tất cả chip.", "HAPUS mengambil semua keping.",
     "“ล้าง” นำชิปคืนทั้งหมด"},
    {"REBET lays the bets of your last round once more.", "“重押”重复上一局的投注。",
     "CƯỢC LẠI đặt lại cược của ván trước.", "ULANGI menaruh taruhan putaran terakhir lagi.",
     "“แทงซ้ำ” วางเดิมพัน ของรอบที่แล้วอีกครั้ง"},
    {"Every field has its limit. What goes beyond it is not taken.", "每个投注区都有上限，超出部分不予接受。",
     "Mỗi ô có giới hạn. Phần vượt quá không được nhận.", "Tiap bidang punya batas. Kelebihannya tidak diterima.",
     "แต่ละช่องมีวงเงินสูงสุด ส่วนที่เกินไม่รับ"}};

constexpr Texts winRule{"A bet that wins comes back together with its win.", "获胜的投注连同奖金一起返还。",
                        "Cược thắng được trả lại cùng tiền thưởng.",
                        "Taruhan yang menang kembali bersama kemenangannya.", "เดิมพันที่ชนะ ได้คืนพร้อมรางวัล"};
// The sign # stands for the win alone, without the stake. With 36 numbers beside the zero it
// becomes 10 * 35 = 350, and the returned 10 is named separately.
constexpr Texts winExample{"10 on one number: # and your 10 back.", "单个数字投注10：赢得#，并返还10。",
                           "Cược 10 vào một số: thắng # và nhận lại 10.", "10 pada satu angka: # dan 10 Anda kembali.",
                           "วาง 10 ที่เลขเดียว: ได้ # และคืน 10"};

constexpr Texts oneNumber{"1 number", "1个数字", "1 số", "1 angka", "1 เลข"};
constexpr Texts manyNumbers{"# numbers", "#个数字", "# số", "# angka", "# เลข"};

// ---------------------------------------------------------------- a page

class Page {
public:
    // The layers are painted over one another, so their order matters: cloth, darkening, board,
    // title. The object keeps references to the game and its look and a mere view of the language,
    // so these must outlive it. The page functions below keep to this by using a Page only as a
    // local variable.
    Page(cairo_t* c, const TableGame& game, std::string_view language, const Texts& title)
        : c(c), game(game), look(game.look), language(language) {
        drawCloth(c, game, language);  // the table behind the board, far in the dark
        filled({0x000004, .62})(c);
        panel(c, {34, 104, 892, 446}, 26, look.glass(), look.rim(5), .97);
        headline(in(title, language));
    }

    // Returns the height where one more line would stand, so that a caller can go on below without
    // knowing how many lines a language needs. The number replaces # before the text is wrapped,
    // so its digits count towards the width. Lines are 1.45 times the font size apart, 36.25 at
    // size 25. With anchor 0 a line starts at at.x, with .5 it is centred there.
    double text(const Texts& words, Point at, double room, double size = 25, double anchor = .5, int number = 0) const {
        const Font font{typeface::text, size};
        double y = at.y;
        for (const std::string& line : wrapped(in(words, language, number), font, room)) {
            label(c, line, font, {at.x, y}, {.fill = {{0, white}, {1, 0xf0e8d8}}, .drop = 1.2}, anchor);
            y += size * 1.45;
        }
        return y;
    }

    // Step texts start at x 160 and so end at 906 at the latest, 20 before the right edge of the
    // board.
    static constexpr double stepRoom = 746;

    // Its text beside it, midway.
    void step(int number, const Texts& words, double y) const {
        disk({112, y}, 27, std::to_string(number));
        // Wrapped here only to count the lines, so font and room must equal those that text() gets
        // below. Each line after the first moves the start up by 18, about half a line distance:
        // two lines stand at y - 18 and y + 18.25, around the middle of the disc.
        const auto lines = wrapped(in(words, language), {typeface::text, 25}, stepRoom).size();
        text(words, {160, y - double(lines - 1) * 18}, stepRoom, 25, 0);
    }

    void disk(Point at, double radius, const std::string& words) const {
        Layer metal(c, Area{at.x, at.y, 0, 0}.grown(radius + 6));
        // The white disc gives the outline for both the shadow and the metal. The shadow goes to c
        // before the layer is put there, so the metal lies on top of it.
        painted(disc(at, radius), white)(metal);
        shadow(c, metal, {0, .6}, {0, 2}, 3);
        lit(metal, matter::forged(*look.metal, radius * .2));
        metal.put(c);
        painted(disc(at, radius * .78), glazed(at.y - radius, at.y + radius, look.glass()))(c);
        label(c, words, fitted(words, {typeface::heavy, radius * .95}, radius * 1.3), at,
              {.fill = {{0, white}, {1, 0xffe9a8}}});
    }

    // A part of the cloth as large as it fits, with chips on some of its areas.
    void cloth(const Area& part, const Area& room, const std::vector<std::string>& bets) const {
        // The smaller ratio keeps the proportions and lets both sides fit. On the page of groups,
        // 832 / 930 = .89 and 320 / 394 = .81, so the zoom is .81: the picture fills the height of
        // 320 and is centred in the width.
        const double zoom = std::min(room.w / part.w, room.h / part.h);
        const Area frame{room.middle().x - part.w * zoom / 2, room.middle().y - part.h * zoom / 2, part.w * zoom,
                         part.h * zoom};
        Layer picture(c, frame);
        // Cairo applies the last of these three calls first: the corner of the part moves to 0,0,
        // is scaled, then moves to the frame. The cloth and the chips can therefore keep their
        // stage coordinates.
        cairo_translate(picture, frame.x, frame.y);
        cairo_scale(picture, zoom, zoom);
        cairo_translate(picture, -part.x, -part.y);
        drawCloth(picture, game, language);
        for (std::size_t i = 0; i < bets.size(); ++i)
            chip(picture, middleOf(bets[i]), 21, std::string(1, char('A' + i)), colours[i % std::size(colours)]);
        // Rounds the corners after the chips are drawn, so chips are cut there too. This mask is
        // in stage units, while the outline below is drawn directly on c and needs its corner
        // multiplied by the zoom.
        fade(picture, painted(plate(part, 10), white));
        picture.put(c);
        drawn(plate(frame, 10 * zoom), toneAt(*look.metal, .7), 2.4)(c);
    }

    // Chip, what it pays, how many numbers it covers.
    void pays(std::size_t bet, int numbers, Point at) const {
        // Letter and colour come from the index, as in cloth(). A bet must have the same index in
        // both calls, or the list would explain the wrong chip.
        chip(c, at, 23, std::string(1, char('A' + bet)), colours[bet % std::size(colours)]);
        // The share of the numbers, less the stake. With 36 numbers, one number pays 36 / 1 - 1 =
        // 35:1 and a corner of four pays 36 / 4 - 1 = 8:1. The division is in integers, so
        // `numbers` should divide most() evenly.
        label(c, std::to_string(most() / numbers - 1) + ":1", {typeface::heavy, 32}, {at.x + 36, at.y - 9},
              {.fill = {{0, 0xfffbe0}, {1, 0xffd75e}}, .drop = 1.4}, 0);
        text(numbers == 1 ? oneNumber : manyNumbers, {at.x + 37, at.y + 17}, 200, 16, 0, numbers);
    }

    // Where a bet lies, and where the cloth shows it.
    Point middleOf(std::string_view id) const { return placeOf(id, tables::boxOf).middle(); }
    Area fieldOf(std::string_view id) const { return placeOf(id, tables::fieldOf); }

    std::string group() const { return most() > 12 ? "dozen_2" : "line_2"; }
    // The count of numbers without the zero: 37 pockets give 36. The stage of the game must hold a
    // WheelSpec.
    int most() const { return int(std::get<tables::WheelSpec>(game.spec.stage).pockets.size()) - 1; }

    cairo_t* c;
    const TableGame& game;
    const TableLook& look;
    std::string_view language;

private:
    static constexpr ChipColour colours[] = {ChipColour::red, ChipColour::blue, ChipColour::violet, ChipColour::amber,
                                             ChipColour::teal};

    // Searches the rows in order and takes the first match; `of` decides which rectangle of the
    // place is measured. An unknown id gives an empty Area and no error, so the ids in the page
    // functions must match those of the game.
    Area placeOf(std::string_view id, ::Area (*of)(const tables::AreaRow&, std::size_t)) const {
        for (const tables::AreaRow& row : game.spec.areas)
            for (std::size_t place = 0; place < row.ids.size(); ++place)
                if (row.ids[place] == id) {
                    const auto [x, y, width, height] = of(row, place);
                    return {x, y, width, height};
                }
        return {};
    }

    void headline(const std::string& words) const {
        const Font font = fitted(words, look.face.at(38, 2, language), 600);
        // The plate follows the words, with 35 free on each side. Since the font is fitted to 600,
        // the plate is at most about 670 wide.
        const double wide = widthOf(words, font) + 70;
        panel(c, {480 - wide / 2, 80, wide, 54}, 22, look.glass(), look.rim(3.4));
        castLabel(c, words, font, {480, 107},
                  {.metal = look.metal, .line = look.shade * .1, .lineWidth = 2.4, .edge = 2.2});
    }
};

// ---------------------------------------------------------------- what stands on them

// From the first to the last, with the lines around them.
Area spanned(const Area& first, const Area& last) {
    // `first` must be the upper left area and `last` the lower right one, since only the left and
    // top of one and the right and bottom of the other count.
    return Area{first.x, first.y, last.x + last.w - first.x, last.y + last.h - first.y}.grown(3);
}

void howToPlay(cairo_t* c, const TableGame& game, std::string_view language) {
    const Page page(c, game, language, howTitle);
    for (int i = 0; i < 3; i++) page.step(i + 1, howSteps[i], 190 + i * 98);
    double x = 200;
    for (const ChipColour colour :
         {ChipColour::amber, ChipColour::green, ChipColour::violet, ChipColour::blue, ChipColour::red}) {
        // The integer division turns x into the last argument: 200, 340, 480, 620 and 760 give 1,
        // 2, 3, 4 and 5, so the stacks grow to the right.
        chipStack(c, {x, 505}, 27, "", colour, int(x) / 140);
        x += 140;
    }
}

void numbers(cairo_t* c, const TableGame& game, std::string_view language) {
    const Page page(c, game, language, numbersTitle);
    std::vector<std::string> bets{"single_5", "split_v_1", "street_3", "corner_5"};
    // A wheel with 12 numbers or fewer shows four bets. This one must stay last, because covered[]
    // below is matched by index and its final 6 belongs to it.
    if (page.most() > 12) bets.push_back("line_1");
    const Area group = page.fieldOf(page.group());
    // The last area is put together from two fields: single_12 sets the right edge and the group
    // field the bottom edge. The picture thus includes the row of the group without reaching as
    // far right as that field may.
    page.cloth(
        spanned(page.fieldOf("single_3"), {page.fieldOf("single_12").x, group.y, page.fieldOf("single_12").w, group.h}),
        {64, 150, 560, 380}, bets);
    constexpr int covered[] = {1, 2, 3, 4, 6};
    for (std::size_t i = 0; i < bets.size(); i++) page.pays(i, covered[i], {704, 184 + double(i) * 76});
}

void groups(cairo_t* c, const TableGame& game, std::string_view language) {
    const Page page(c, game, language, groupsTitle);
    // The first two bets cover a third of the numbers and the other two a half. This gives 2:1 and
    // 1:1 with 36 numbers (12 and 18) as well as with 12 (4 and 6).
    const int third = page.most() / 3, half = page.most() / 2;
    const std::vector<std::string> bets{"column_2", page.group(), "red", "odd"};
    page.cloth({16, 142, 930, 394}, {64, 146, 832, 320}, bets);
    for (std::size_t i = 0; i < bets.size(); i++) page.pays(i, i < 2 ? third : half, {150 + double(i) * 196, 506});
}

void zero(cairo_t* c, const TableGame& game, std::string_view language) {
    const Page page(c, game, language, zeroTitle);
    page.cloth(spanned(page.fieldOf("single_0"), page.fieldOf("single_1")), {64, 150, 300, 380},
               {"single_0", "split_h_02", "basket_1"});
    // Each paragraph starts 18 below the place that text() returns. When the game gives no half
    // back, y stays as it is and the last paragraph moves up, leaving no gap.
    double y = page.text(zeroRule, {400, 186}, 490, 23, 0) + 18;
    if (game.spec.halfBackOnZero) y = page.text(halfBack, {400, y}, 490, 23, 0) + 18;
    page.text(zeroBets, {400, y}, 490, 23, 0);
}

void yourBets(cairo_t* c, const TableGame& game, std::string_view language) {
    const Page page(c, game, language, betsTitle);
    for (int i = 0; i < 4; i++) page.step(i + 1, betRules[i], 184 + i * 94);
}

void yourWin(cairo_t* c, const TableGame& game, std::string_view language) {
    const Page page(c, game, language, winsTitle);
    chipStack(c, {300, 330}, 46, "10", ChipColour::red, 1);
    chipStack(c, {480, 330}, 46, "", ChipColour::amber, 6);
    chipStack(c, {660, 330}, 46, "", ChipColour::violet, 9);
    page.text(winExample, {480, 430}, 780, 27, .5, 10 * (page.most() - 1));
    page.text(winRule, {480, 486}, 780);
}

// The order here is the order of the pages: page 1 is pages[0].
constexpr void (*pages[])(cairo_t*, const TableGame&, std::string_view) = {howToPlay, numbers,  groups,
                                                                           zero,      yourBets, yourWin};

}  // namespace

void addRules(Gallery& gallery, const TableGame& game) {
    const tables::GuideSpec& guide = game.spec.guide;
    // The limit keeps the index inside pages[], even if the guide asks for more than six. With
    // zero pages nothing is added.
    for (int number = 1; number <= std::min<int>(guide.pages, std::size(pages)); number++)
        gallery.add(numbered(guide.page, number), [game, number](cairo_t* c, const Wanted& wanted) {
            cairo_translate(c, 0, -70);  // the header lies above them
            pages[number - 1](c, game, wanted.language);
        });
}

}  // namespace art
