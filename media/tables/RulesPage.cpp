/*
 * Draws a rules page in layers: the constructor paints the table, darkens it and lays a board with
 * its title on top, and the other methods then add to that board on the same context. The table
 * drawing is kept, because cloth() runs it again to show an enlarged or reduced part of it. Chips
 * on such a part and chips in a list share their letters and colours through a common index. The
 * look and the language are only referred to, so they must live as long as the page.
 */
#include "media/tables/RulesPage.h"

#include "media/tables/Chips.h"

namespace art {

namespace tableWords {
// The header declares these constants extern, which lets other files use them. Without that
// declaration, const would keep them local to this file.
const Texts howTitle{"HOW TO PLAY", "玩法", "CÁCH CHƠI", "CARA BERMAIN", "วิธีเล่น"};
const Texts chooseChip{"Choose a chip.", "选择筹码。", "Chọn một chip.", "Pilih keping.", "เลือกชิป"};
const Texts touchField{"Touch a field to lay the chip there. Every touch adds one.", "点击投注区放下筹码，每点一次加一枚。",
     "Chạm vào một ô để đặt chip. Mỗi lần chạm thêm một chip.",
     "Sentuh bidang untuk menaruh keping. Tiap sentuhan menambah satu.", "แตะช่องเพื่อวางชิป แตะแต่ละครั้ง เพิ่มหนึ่งชิป"};
const Texts clear{"CLEAR takes all chips back.", "“清除”收回全部筹码。", "XÓA lấy lại tất cả chip.", "HAPUS mengambil semua keping.",
     "“ล้าง” นำชิปคืนทั้งหมด"};
const Texts rebet{"REBET lays the bets of your last round once more.", "“重押”重复上一局的投注。",
     "CƯỢC LẠI đặt lại cược của ván trước.", "ULANGI menaruh taruhan putaran terakhir lagi.",
     "“แทงซ้ำ” วางเดิมพัน ของรอบที่แล้วอีกครั้ง"};
const Texts limit{"Every field has its limit. What goes beyond it is not taken.", "每个投注区都有上限，超出部分不予接受。",
     "Mỗi ô có giới hạn. Phần vượt quá không được nhận.", "Tiap bidang punya batas. Kelebihannya tidak diterima.",
     "แต่ละช่องมีวงเงินสูงสุด ส่วนที่เกินไม่รับ"};
const Texts winComesBack{"A bet that wins comes back together with its win.", "获胜的投注连同奖金一起返还。",
                         "Cược thắng được trả lại cùng tiền thưởng.",
                         "Taruhan yang menang kembali bersama kemenangannya.", "เดิมพันที่ชนะ ได้คืนพร้อมรางวัล"};
}  // namespace tableWords

namespace {

// Index 0 gives a red A, 4 a teal E, and 5 a red F, as the five colours repeat. Letters last up to
// index 25.
void chipWithLetter(cairo_t* c, std::size_t which, Point at, double radius) {
    constexpr ChipColour colours[] = {ChipColour::red, ChipColour::blue, ChipColour::violet, ChipColour::amber,
                                      ChipColour::teal};
    chip(c, at, radius, std::string(1, char('A' + which)), colours[which % std::size(colours)]);
}

}  // namespace

RulesPage::RulesPage(cairo_t* c, const TableLook& look, Drawing table, std::string_view language, const Texts& title)
    : c(c), look(look), language(language), table(std::move(table)) {
    // Needs this->, because the plain name means the parameter, whose content has already been
    // moved into the member.
    this->table(c);
    filled({0x000004, .62})(c);
    const Area board{34, 104, 892, 446}, inner = board.grown(-13);
    panel(c, board, 26, look.panelHue(), look.rim(5), .97);
    // The tint in the colour of the cloth is centred near the top of the board. The clip holds it
    // inside the inner plate and leaves the edge of the board free.
    clipped(plate(inner, 16), filled(fading({480, 110}, 520, alpha(mix(look.cloth, white, .2), .34))))(c);
    drawn(plate(inner, 16), alpha(toneAt(*look.metal, .8), .5), 1.4)(c);
    // The stars sit 16 inside the corners of the inner plate, at x 63 and 897 and y 133 and 521.
    for (const double x : {inner.x + 16, inner.x + inner.w - 16})
        for (const double y : {inner.y + 16, inner.y + inner.h - 16}) painted(star({x, y}, 4, 10, 3.6), toneAt(*look.metal, .85))(c);
    headline(in(title, language));
}

void RulesPage::headline(const std::string& words) const {
    const Font font = fitted(words, look.face.at(38, 2, language), 600);
    const double wide = widthOf(words, font) + 70;
    panel(c, {480 - wide / 2, 80, wide, 54}, 22, look.panelHue(), look.rim(3.4));
    metalLabel(c, words, font, {480, 107},
               {.metal = look.metal, .line = look.shade * .1, .lineWidth = 2.4, .edge = 2.2});
}

double RulesPage::text(const Texts& words, Point at, double room, double size, double anchor, int number) const {
    const Font font{typeface::text, size};
    double y = at.y;
    for (const std::string& line : wrapped(in(words, language, number), font, room)) {
        label(c, line, font, {at.x, y}, {.fill = {{0, white}, {1, 0xf0e8d8}}, .drop = 1.2}, anchor);
        y += size * 1.45;
    }
    return y;
}

// The words are wrapped once to count the lines and again by text(), so both need the same font
// and room. Each further line raises the start by .72 of the size, about half of the 1.45 between
// lines. At size 20, two lines start 14.4 above y.
void RulesPage::step(int number, const Texts& words, double y, double size) const {
    constexpr double room = 746;
    disk({112, y}, 27, std::to_string(number));
    const auto lines = wrapped(in(words, language), {typeface::text, size}, room).size();
    text(words, {160, y - double(lines - 1) * .72 * size}, room, size, 0);
}

void RulesPage::disk(Point at, double radius, const std::string& words) const {
    Layer metal(c, Area{at.x, at.y, 0, 0}.grown(radius + 6));
    painted(disc(at, radius), white)(metal);
    // Must come before metal.put, so that the disc covers the inner part of its shadow, and after
    // the white disc, which gives the shadow its shape.
    shadow(c, metal, {0, .6}, {0, 2}, 3);
    illuminate(metal, matter::forged(*look.metal, radius * .2));
    metal.put(c);
    painted(disc(at, radius * .78), glazed(at.y - radius, at.y + radius, look.panelHue()))(c);
    label(c, words, fitted(words, {typeface::heavy, radius * .95}, radius * 1.3), at,
          {.fill = {{0, white}, {1, 0xffe9a8}}});
}

void RulesPage::odds(const std::string& pays, Point at, double size, double anchor) const {
    label(c, pays, {typeface::heavy, size}, at, {.fill = {{0, 0xfffbe0}, {1, 0xffd75e}}, .drop = 1.4}, anchor);
}

void RulesPage::cloth(const Area& part, const Area& room, const std::vector<Point>& chips) const {
    const double zoom = std::min(room.w / part.w, room.h / part.h);
    const Area frame{room.middle().x - part.w * zoom / 2, room.middle().y - part.h * zoom / 2, part.w * zoom,
                     part.h * zoom};
    Layer picture(c, frame);
    cairo_translate(picture, frame.x, frame.y);
    cairo_scale(picture, zoom, zoom);
    cairo_translate(picture, -part.x, -part.y);
    table(picture);
    // The transformation is still in force, so the places are stage coordinates and the radius of
    // 21 is scaled with the table.
    for (std::size_t i = 0; i < chips.size(); ++i) chipWithLetter(picture, i, chips[i], 21);
    fade(picture, painted(plate(part, 10), white));
    picture.put(c);
    drawn(plate(frame, 10 * zoom), toneAt(*look.metal, .7), 2.4)(c);
}

// Drawn without zoom, so its size is the same beside every picture. `which` must be the index that
// the chip has in the list given to cloth().
void RulesPage::letteredChip(std::size_t which, Point at) const { chipWithLetter(c, which, at, 23); }

}  // namespace art
