/*
 * Paints a bonus stage of covers and prizes, and words its rules, from one `RevealSpec`.
 * `addRevealStage` is the entry: it registers the scene, the covers with their openings, the prize
 * plates, hints, result board, button and digits. `prizeLook` gives a kind of prize its name and
 * hue, so that tallies, plates and the result agree. The callbacks refer to the record and the
 * look, which must both outlive them. `rulesOf` reads the same record but needs no gallery.
 */
#include "media/slots/RevealStage.h"

#include "media/parts/Buttons.h"
#include "media/parts/Scenery.h"
#include "media/slots/words.h"

namespace art {

namespace {

// A closed cover runs through phases 0 to 7/8, so its loop doesn't show the first phase twice. An
// opening ends exactly at phase 1.
constexpr int coverFrames = 8, openingFrames = 10;

// `name` refers to one of the texts in `words` and owns nothing.
struct PrizeLook {
    const Texts& name;
    Hue hue;
};

// Whatever is neither games nor a multiplier is treated as a win of money.
PrizeLook prizeLook(const slots::PrizeKind& prize) {
    if (prize.kind == slots::winsGames) return {words::freeGames, hue::green};
    if (prize.kind == slots::winsTimes) return {words::multiplier, hue::violet};
    return {words::win, hue::red};
}

void stageBack(cairo_t* c, const SlotGame& game, const slots::RevealSpec& stage, const Wanted& wanted) {
    const SlotLook& look = game.look;
    placed([&](cairo_t* c) { bonusBackground(c, look); }, {0, 0})(c);
    for (const slots::PrizeKind& prize : stage.prizes) {
        const ::Area at = prize.tally.at;
        // A tally without width has no place on the stage, so the prize gets neither box nor name
        // here.
        if (at.width <= 0) continue;
        // The panel reaches 28 units above the tally and 8 below it. The extra room above holds
        // the name.
        panel(c, {at.x - 17, at.y - 28, at.width + 34, at.height + 36}, 16, look.panelHue(), look.rim(3), .95);
        valueBox(c, look, at, 0);
        valueName(c, look, in(prizeLook(prize).name, wanted.language), 18, {at.x + at.width / 2, at.y - 12.5}, at.width + 16);
    }
}

// A prize: a medal with the number and a band with the name, in front of a light. `number` is empty unless each value
// has a picture of its own.
void prizePlate(cairo_t* c, const SlotLook& look, const slots::PrizeKind& prize, const std::string& number, const Wanted& wanted) {
    const auto [name, hue] = prizeLook(prize);
    const Size size = wanted.size;
    // At a height of 100 the band is 36 high and starts at 59. The medal behind it reaches down to
    // about 73, so its lower edge is hidden when the band is painted over it.
    const double band = size.h * .36, top = size.h - band - 5;
    const Point middle{size.w / 2, size.h * .35};
    // A disc of radius 1 is stretched by a different factor in each direction, which makes the
    // light an oval that fits the picture.
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{.5, {0xfff0b0, 1}}, {.72, {0xffd060, .6}}, {1, {0xffb030, 0}}})), middle, size.w * .5, size.h * .42)(c);
    panel(c, {size.w * .05, 3, size.w * .9, top + band * .3}, size.h * .27, {hue.body, hue.deep, hue.deep * .5}, look.rim(2.4));
    panel(c, {2, top, size.w - 4, band}, band * .5, {hue.light, hue.body * .8, hue.deep * .8}, look.rim(2.4));
    valueName(c, look, in(name, wanted.language), band * .68, {size.w / 2, top + band / 2}, size.w - 24);
    if (!number.empty())
        metalLabel(c, number, {typeface::figures, size.h * .6}, middle, {.line = hue.deep * .4, .lineWidth = 3.6, .edge = 3});
}

// The board with the stage's result. A value that is written from the left has its name before it, any other value
// above it.
void resultPanel(cairo_t* c, const SlotLook& look, const slots::RevealSpec& stage, const Wanted& wanted) {
    titledBoard(c, look, in(words::bonus, wanted.language), wanted);
    for (const slots::PrizeKind& prize : stage.prizes) {
        ::Area at = prize.result.at;
        // A prize whose result has no width is left off the board.
        if (at.width <= 0) continue;
        const bool fromLeft = prize.result.side == Side::Left;
        // The box is wide enough for a single digit.
        if (fromLeft && prize.kind == slots::winsTimes) at.width = .6 * prize.result.size.points;
        valueBox(c, look, at, 0);
        const std::string name = in(prizeLook(prize).name, wanted.language);
        // Beside a value, the name's room runs from x = 96 to 24 units before the value: with
        // `at.x` = 300 it is 180 wide around 186 and ends at 276. The box starts at 291, so the
        // two stay apart.
        if (fromLeft)
            valueName(c, look, name, 28, {at.x / 2 + 36, at.y + at.height / 2}, at.x - 120);
        else
            valueName(c, look, name, 20, {at.x + at.width / 2, at.y - 17}, at.width);
    }
}

// A cover that has no drawing of its opening shines instead, and stays beneath the prize, paler than before.
void fadedCover(cairo_t* c, const SymbolArt& closed, double t, Size size) {
    // The glow grows during the first 40% of the opening. It is painted before the cover and so
    // lies behind it.
    glowSpot(c, {size.w / 2, size.h / 2}, size.h * .5 * smooth(0, .4, t), {0xffe28a, .75});
    // The group makes the cover fade as one picture. Fading its parts one by one would let them
    // show through each other. Each push needs its pop, or later drawing would end up in the
    // group.
    cairo_push_group(c);
    // The cover shrinks to 90%. Moving it by half of the lost size keeps it centred: a width of
    // 100 ends with an offset of 5.
    const double zoom = 1 - .1 * smooth(.3, 1, t);
    placed([&](cairo_t* c) { symbolAt(c, closed, t, size); }, Point{size.w, size.h} * ((1 - zoom) / 2), zoom)(c);
    cairo_pop_group_to_source(c);
    cairo_paint_with_alpha(c, 1 - .3 * smooth(.3, 1, t));
}

// Each kind of cover in the record gets the next drawing among the covers of the game's `SlotLook`. If there are none,
// the covers look like the scatter.
void addCovers(Gallery& gallery, const SlotGame& game, const slots::RevealSpec& stage) {
    const std::vector<CoverArt>& arts = game.look.covers;
    // Holds the looks met so far. Its length also chooses the next drawing, so it must grow by one
    // for each new look.
    std::vector<std::string_view> seen;
    for (const slots::Cover& cover : stage.covers) {
        // Several covers can share a look. Only the first of them adds pictures, and the others
        // don't use up a drawing.
        if (std::ranges::count(seen, cover.look) > 0) continue;
        // The index wraps around: with two drawings, the third new look gets the first drawing
        // again. The empty case is tested first, since a remainder by zero is undefined.
        const CoverArt art = arts.empty() ? CoverArt{game.artOf({slots::scatter, {}})} : arts[seen.size() % arts.size()];
        seen.push_back(cover.look);
        // The look has already been counted, so a cover without a drawing is skipped but still
        // takes its turn in the order.
        if (!art.closed) continue;
        // `art` is local to the loop, so both callbacks keep a copy.
        const auto closed = [art](cairo_t* c, const Wanted& wanted) {
            symbolAt(c, art.closed, double(wanted.frame) / coverFrames, wanted.size);
        };
        // A trailing underscore in the name asks for a clip of `coverFrames` frames, any other
        // name for a single picture.
        cover.look.ends_with('_') ? gallery.addClip(cover.look, coverFrames, closed) : gallery.add(cover.look, closed);
        gallery.addClip(cover.opened, openingFrames, [art](cairo_t* c, const Wanted& wanted) {
            // Counting from 1 makes the first frame show some movement and the last one the
            // finished state: frame 0 gives .1, frame 9 gives 1.
            const double t = (wanted.frame + 1.) / openingFrames;
            art.opening ? symbolAt(c, art.opening, t, wanted.size) : fadedCover(c, art.closed, t, wanted.size);
        });
    }
}

// The won and the missed picture of a prize are painted alike, each under its own key.
void addPrizes(Gallery& gallery, const SlotLook& look, const slots::RevealSpec& stage) {
    for (const slots::PrizeKind& prize : stage.prizes)
        for (const Art& art : {prize.picture, prize.missed}) {
            // `number` is copied into the callback because the string is a temporary. `prize`
            // stays a reference into the record.
            const auto add = [&](std::string_view name, const std::string& number) {
                gallery.add(name, [&look, &prize, number](cairo_t* c, const Wanted& wanted) { prizePlate(c, look, prize, number, wanted); });
            };
            // A `#` in the key means one picture for each value, with the value both in the name
            // and on the medal. If `from` is above 0 the medal shows an addition: a value of 3
            // becomes "+3", otherwise "3".
            if (art.key.find('#') == art.key.npos)
                add(art.key, "");
            else
                for (const int value : prize.values) add(numbered(art.key, value), numbered(prize.from > 0 ? "+#" : "#", value));
        }
}

}  // namespace

void addRevealStage(Gallery& gallery, const SlotGame& game, const slots::RevealSpec& stage, const std::vector<Texts>& hints) {
    const SlotLook& look = game.look;
    // `game` is copied here, while the stage is held by reference.
    gallery.add(stage.back.key, [game, &stage](cairo_t* c, const Wanted& wanted) { stageBack(c, game, stage, wanted); });
    addCovers(gallery, game, stage);
    addPrizes(gallery, look, stage);
    // The shorter list sets the limit, so a surplus text or a surplus hint in the record is
    // ignored.
    for (std::size_t i = 0; i < std::min(hints.size(), stage.hints.size()); i++)
        gallery.add(stage.hints[i].art.key, [&look, &stage, text = hints[i]](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            // The room is the width less the height, which leaves half a height free at each end.
            headline(c, look, in(text, wanted.language, stage.picks), {width / 2, height / 2}, height * .54, width - height, wanted.language);
        });
    gallery.addClip(stage.opening.clip, openingFrames, [&look](cairo_t* c, const Wanted& wanted) {
        const double t = (wanted.frame + 1.) / openingFrames;
        cairo_push_group(c);
        coinBurst(c, wanted.size, look, t * .9);
        cairo_pop_group_to_source(c);
        // The limits are given in falling order, so the burst keeps its full strength until t = .7
        // and then fades. Zero would be reached at 1.1, so the last frame, at t = 1, is still
        // faintly visible.
        cairo_paint_with_alpha(c, smooth(1.1, .7, t));
    });
    gallery.add(stage.result.panel.key, [&look, &stage](cairo_t* c, const Wanted& wanted) { resultPanel(c, look, stage, wanted); });
    addWordedButton(gallery, look, stage.result.button.key, words::goOn, act::start, stage.result.button.ending);
    for (const slots::PrizeKind& prize : stage.prizes) addGoldenDigits(gallery, look, prize.tally.font);
    addGoldenDigits(gallery, look, stage.number.font);
}

void stageInWindow(cairo_t* c, const SlotLook& look, const Area& window, Point corner, double zoom) {
    Layer scene(c, window), edge = scene.blank();
    placed([&](cairo_t* c) { bonusBackground(c, look); }, corner, zoom)(scene);
    // This layer is a mask, of which only the opacity counts. It is full down to 64% of the
    // window's height and gone at 96%.
    painted(plate(window, 8), down(window.y, window.y + window.h, {{0, black}, {.64, black}, {.96, alpha(black, 0)}}))(edge);
    // `DEST_IN` keeps the scene only where the mask is opaque, which also rounds the corners. It
    // has to happen in the layer, because on `c` it would erase the board around the window.
    scene.merge(edge, CAIRO_OPERATOR_DEST_IN);
    scene.put(c);
}

// The first rule says how the stage starts and how many picks it gives. Each prize then adds the
// rule for its kind, in the record's order.
std::vector<SlotRule> rulesOf(const slots::RevealSpec& stage, std::string_view symbol) {
    std::vector<SlotRule> rules{{symbol, symbol == slots::wild ? words::ruleWildStage : words::ruleScatterStage, stage.picks}};
    for (const slots::PrizeKind& prize : stage.prizes) {
        // The largest of an empty range is undefined, so a prize without values counts as 0.
        const int most = prize.values.empty() ? 0 : std::ranges::max(prize.values);
        if (prize.kind == slots::winsMoney) rules.push_back({symbol, words::rulePickMoney, most});
        if (prize.kind == slots::winsTimes) rules.push_back({symbol, words::rulePickTimes, prize.from});
        if (prize.kind != slots::winsGames) continue;
        // A `from` above 0 means that games are added to a starting number, and the rule names
        // that number. Otherwise it names the largest value.
        rules.push_back(prize.from > 0 ? SlotRule{symbol, words::rulePickMoreGames, prize.from} : SlotRule{symbol, words::rulePickGames, most});
    }
    return rules;
}

}  // namespace art
