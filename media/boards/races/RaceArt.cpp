/*
 * Builds the gallery of pictures that every race shares: two pages of rules, the logo and the
 * words in the row of past races. raceGallery registers closures that draw later from the caller's
 * spec and look, so both must stay alive and in place as long as the gallery. The name of a race's
 * kind comes from one function, which keeps the plaques and the row of past races in agreement.
 * The plaques and number discs are also called directly by other drawings.
 */
#include "media/boards/races/RaceArt.h"

#include "media/boards/boardWords.h"

namespace art {

namespace {

const Texts resultName{"RESULT", "赛果", "KẾT QUẢ", "HASIL", "ผลการแข่ง"};
const Texts extraWinner{"EXTRA WINNER", "额外赢家", "THẮNG THÊM", "JUARA EKSTRA", "ผู้ชนะพิเศษ"};
const Texts jokerName{"JOKER", "百搭", "JOKER", "JOKER", "โจ๊กเกอร์"};
const Texts allWin{"ALL WIN", "全中", "THẮNG TẤT CẢ", "SEMUA MENANG", "ชนะทุกช่อง"};
const Texts startsRace{"START begins the race. CLEAR takes your chips back.", "按“开始”起跑，“清除”收回筹码。", "BẮT ĐẦU mở cuộc đua. XÓA lấy lại chip.",
    "MULAI membuka balapan. HAPUS mengambil keping Anda.", "“เริ่ม” เพื่อเริ่มการแข่ง “ล้าง” นำชิปคืน"};
const Texts oddsChange{"A box that wins pays its stake times its odds. Odds change with every race.", "中奖格按投注额乘以倍率派彩，倍率每场变化。",
    "Ô thắng trả tiền cược nhân tỷ lệ. Tỷ lệ đổi sau mỗi cuộc đua.", "Kotak yang menang membayar taruhan kali pengalinya, yang berubah tiap balapan.",
    "ช่องที่ชนะ จ่ายเดิมพัน คูณอัตราจ่าย ซึ่งเปลี่ยนทุกรอบ"};

// A jokerwin race is called JOKER in games that bet on pairs and ALL WIN in the others. A kind
// that no case names is called a jackpot. The spec must hold a RaceSpec, or std::get throws
// whatever the kind is.
std::string raceKindName(const boards::BoardSpec& spec, std::string_view kind, std::string_view language) {
    const Texts& joker = std::get<boards::RaceSpec>(spec.show).pairs ? jokerName : allWin;
    return in(kind == "normal" ? resultName : kind == "multiplier" ? boardWords::multiplier : kind == "multiwin" ? extraWinner
              : kind == "jokerwin" ? joker : boardWords::jackpot, language);
}

void addRaceRules(Gallery& gallery, const boards::BoardSpec& spec, const RaceLook& look) {
    addBelowHeader(gallery, numbered(spec.guide.page, 1), [&look](cairo_t* c, std::string_view language) {
        const RulesPage page(c, look.table, look.scene, language, tableWords::howTitle);
        const Texts* steps[] = {&look.bet, &boardWords::tapBox, &startsRace, &oddsChange};
        for (int i = 0; i < 4; ++i) page.step(i + 1, *steps[i], rulesRow(std::size_t(i), 4));
    });
    addBelowHeader(gallery, numbered(spec.guide.page, 2), [&look, &spec](cairo_t* c, std::string_view language) {
        const RulesPage page(c, look.table, look.scene, language, boardWords::specialsTitle);
        // Row i shows raceKinds[i + 1], which leaves out the first kind. The texts must follow the
        // same order: rows 0 to 2 take look.specials for multiplier, multiwin and jokerwin, and
        // row 3 takes the common jackpot text.
        specialRounds(page, 4, [&](std::size_t i, const Area& plaque) -> const Texts& {
            racePlaque(c, spec, look, boards::raceKinds[i + 1], language, plaque);
            return i < 3 ? look.specials[i] : boardWords::jackpotPays;
        });
    });
}

// The title in two lines. The second has only the last word.
void logo(cairo_t* c, const TileLook& tile, Size size) {
    // The title needs a space: "GREAT RIVER RACE" gives "GREAT RIVER" and "RACE". Without one,
    // rfind returns npos, npos + 1 wraps round to 0, and both lines hold the whole title.
    const std::size_t gap = tile.title.rfind(' ');
    const std::string lines[] = {tile.title.substr(0, gap), tile.title.substr(gap + 1)};
    for (int i = 0; i < 2; ++i) {
        // The last word starts from size 50 and the words above it from 34. Each line is fitted by
        // itself to the tile's width less 22, so a long first line doesn't shrink the second.
        const Font font = fitted(lines[i], tile.face.at(i ? 50 : 34, 1), size.w - 22);
        label(c, lines[i], font, {size.w / 2, size.h / 2 + (i ? 16 : -24)},
              {.fill = {{0, white}, {1, mix(tile.accent, 0xfff0a0, i ? .45 : 1)}}, .line = Colour(tile.base) * .22, .lineWidth = 4, .drop = 3});
    }
}

}  // namespace

// Normal and multiplier races share blue, the colour of every kind without a case here.
void racePlaque(cairo_t* c, const boards::BoardSpec& spec, const RaceLook& look, std::string_view kind, std::string_view language, const Area& area) {
    const Hue hue = kind == "jackpot" ? hue::red : kind == "jokerwin" ? hue::violet : kind == "multiwin" ? hue::green : hue::blue;
    titlePlaque(c, look.table, hue, raceKindName(spec, kind, language), language, area);
}

// The disc is made on 100 units and scaled to twice the radius, while the number is sized from the
// radius directly. At radius 28 the silver reaches 26.3 from the middle, the coloured field 21.8,
// and the number has size 35.
void numberDisc(cairo_t* c, int number, const Hue& hue, Point middle, double radius) {
    putSketch(c, [&](Figure& figure) {
        figure.add(matter::forged(metal::silver, 6), disc({50, 50}, 47));
        figure.add(matter::enamel, disc({50, 50}, 39), around({42, 34}, 58, {{0, hue.light}, {.4, hue.body}, {1, mix(hue.body, hue.deep, .6)}}));
    }, middle, 2 * radius);
    label(c, std::to_string(number), {typeface::heavy, radius * 1.25}, middle, {.line = hue.deep * .5, .lineWidth = radius * .1, .drop = radius * .04});
}

Gallery raceGallery(const boards::BoardSpec& spec, const RaceLook& look) {
    Gallery gallery;
    addCommonBoardPictures(gallery, spec, look.table);
    addRaceRules(gallery, spec, look);
    gallery.add("logo", [&look](cairo_t* c, const Wanted& wanted) { logo(c, look.tile, wanted.size); });
    // `kind` is copied because the loop variable is gone when the label is drawn. Only the view is
    // copied, so its characters must stay where raceKinds has them.
    for (const std::string_view kind : boards::raceKinds)
        gallery.add(boards::named(spec.row.kind.key, kind), [&spec, kind](cairo_t* c, const Wanted& wanted) {
            rowLabel(c, raceKindName(spec, kind, wanted.language), wanted.size);
        });
    return gallery;
}

}  // namespace art
