// Draws what free games show: their announcement, the bar or the counter with the remaining games, and the total.
#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Coins.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/FreeBar.h"
#include "media/slots/Logo.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"
#include "records/slots/celebration.h"
#include "records/slots/MultiplierBadge.h"

namespace art {

namespace {

// ---------------------------------------------------------------- bar

// The bar's lower edge. The bar ends where the boxes with the lines' numbers begin, or lower if it has to cover the
// meters.
double footOfBar(const slots::SlotSpec& game, double lowest) {
    double foot = game.lines.boxes.empty() ? lowest + headerHeight : game.lines.boxTop(0, 0);
    for (const slots::Meter& meter : game.meters)
        foot = std::max(foot, meter.plate.key.empty() ? meter.at.y + meter.at.height + 10 : meter.plateAt.y + meter.plate.height);
    return std::min(lowest, foot - headerHeight);
}

// The box around a number. A number that is aligned to the left would look lost in a wide box, so its box has room for
// only `digits` digits.
::Area fieldOf(const ::Caption& figures, int digits) {
    ::Area at = figures.at;
    if (figures.side != Side::Left) return at;
    at.x -= 10;
    at.width = 20 + .6 * digits * figures.size.points;
    at.y += (at.height - figures.size.points) / 2 - 6;
    at.height = figures.size.points + 12;
    return at;
}

struct BarName {
    std::string text;
    double middle, room;
};

// Writes all names in one size that fits each of them, or in two rows where that size would be too small to be read.
// `foot`: the bar's lower edge.
void writeNames(cairo_t* c, const SlotLook& look, const std::vector<BarName>& names, double size, double y, double foot, std::string_view language) {
    constexpr double readable = 20, border = 12;
    // Vietnamese marks stand above the upper row.
    const double inRows = std::min(23., (foot - border) / 2.3), rowsY = std::max(y, 1.3 * inRows);
    for (const BarName& name : names) size = std::min(size, fitted(name.text, look.face.at(size, 1, language), name.room).size);
    for (const auto& [text, middle, room] : names)
        if (size < readable) goldenRows(c, look, text, inRows, {middle, rowsY}, room, language);
        else goldenName(c, look, text, size, {middle, y}, room, language);
}

void freeBar(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const slots::FreeBar& bar = game.spec.free.bar;
    const Size size = wanted.size;
    const double foot = bar.games.at.y > 20 ? footOfBar(game.spec, size.h) - 1 : size.h - 4;
    freeGamesBar(c, look, size.w, foot);
    const double middle = bar.games.at.y + bar.games.at.height / 2;
    const auto hero = [&](double x, double room) {
        const double wide = std::min({room, 92., foot * 1.2}), high = wide / 1.38;
        heroOf(c, look, {x - wide / 2, std::clamp(middle - high / 2, 2., foot - high - 2), wide, high});
    };
    const auto box = [&](const ::Area& at, double above) { goldenField(c, look, {at.x - 6, at.y - above, at.width + 12, at.height + 2 * above}); };
    std::vector<BarName> names;
    double left = 20;
    const auto named = [&](const ::Caption& figures, int digits, const Texts& name) {
        const ::Area at = fieldOf(figures, digits);
        box(at, -std::min(6., (at.height - figures.size.points) / 2));
        names.push_back({in(name, wanted.language), (left + at.x - 14) / 2, at.x - left - 24});
        left = at.x + at.width + 14;
    };
    // Some games have the number of games and the win at the two ends of the bar. The names of both then stand nearer
    // to the middle.
    if (bar.games.at.x <= 100) {
        // The boxes are low enough to leave room for the strip that names a won line.
        for (const ::Caption& figures : {bar.games, bar.win}) {
            const double room = figures.at.height, high = room < figures.size.points ? figures.size.points : std::min(room - 8, 44.);
            box(figures.at, (high - room) / 2);
        }
        // The names leave room for the hero, and for a multiplier in front of the hero.
        const ::Area& sign = bar.multiplier.at;
        const double heroWide = std::max(92., 2 * (sign.x + sign.width + 10) - size.w);
        const double gamesEnd = bar.games.at.x + bar.games.at.width + 8, winStart = bar.win.at.x - 8;
        const auto between = [&](double from, double to, const Texts& name) {
            names.push_back({in(name, wanted.language), (from + to) / 2, to - from - 18});
        };
        between(gamesEnd, (size.w - heroWide) / 2, words::freeGames);
        between((size.w + heroWide) / 2, winStart, words::totalWin);
        writeNames(c, look, names, 32, middle, foot, wanted.language);
        return hero(size.w / 2, heroWide);
    }
    named(bar.games, 2, words::freeGames);
    // A multiplier that is written as "x3" needs no name.
    if (bar.times == "#") named(bar.multiplier, 1, words::multiplier);
    left = std::max(left, bar.multiplier.at.x + bar.multiplier.at.width * .8);
    named(bar.win, 7, words::totalWin);
    writeNames(c, look, names, 28, middle, foot, wanted.language);
    const double end = bar.win.at.x + bar.win.at.width + 10;
    hero((end + size.w) / 2, size.w - end - 6);
}

// How far the counter's board reaches above its middle after it has moved aside and shrunk to half its size.
constexpr double boardAbove = 70;

// The counter's board: its words, and beneath them a box for the number.
void counterBoard(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const auto [width, height] = wanted.size;
    const Point number{width / 2, height / 2 - counterField(game).above};
    panel(c, {8, 4, width - 16, number.y + 40}, 44, counterHue(look, hue::green), look.rim(7));
    const std::string name = in(words::freeGames, wanted.language);
    metalLabel(c, name, fitted(name, look.face.at(60, 2, wanted.language), width - 110), {number.x, 50},
               {.line = look.base * .1, .lineWidth = 4, .edge = 3.4});
    field(c, {number.x - 96, number.y - 39, 192, 74}, 26, look.fieldHue());
    for (const double side : {-1., 1.})
        for (const int coins : {2, 1, 0}) coin(c, number + Point{side * (150 + coins * 48), 0}, 34 - coins * 6);
}

// Adds the game's name, in a game whose counter of free games covers the name's place. A board hides the whole name, a
// ribbon leaves it visible.
void addTitleFor(Gallery& gallery, const SlotGame& game, bool hidden) {
    const auto place = std::ranges::find(game.spec.scene, slots::Role::logo, &slots::Element::role);
    if (!game.spec.free.keepsLogo || place == game.spec.scene.end()) return;
    const CounterField ribbon = counterField(game);
    const double middle = game.spec.free.counter.retreatsTo.y, foot = middle - (hidden ? 6 : ribbon.above / 2 + ribbon.high / 4 + 2) - place->at.y,
                 top = (hidden ? middle - boardAbove : headerHeight + 3) - place->at.y;
    gallery.add(place->art.key, [game, hidden, foot, top](cairo_t* c, const Wanted& wanted) {
        const double room = hidden ? 360 : wanted.size.w;
        logo(c, game.look, game.look.title, {(wanted.size.w - room) / 2, top, room, foot - top});
    });
}

// A counter for a game with little room above its reels: a ribbon no higher than the number.
void counterRibbon(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    constexpr double medal = 70;  // half the width of the number's box
    const double left = wanted.size.w / 2 - ribbonWidth;
    const auto [above, high] = counterField(game);
    const Point number{wanted.size.w / 2, wanted.size.h / 2 - above};
    const double top = number.y - high / 2, room = number.x - medal - left - 22;
    panel(c, {left, top, wanted.size.w - 2 * left, high}, 30, counterHue(look, hue::green), look.rim(6));
    const std::string name = in(words::freeGames, wanted.language);
    metalLabel(c, name, fitted(name, signFace(look).at(42, 1, wanted.language), room - 10), {left + 18 + room / 2, number.y},
               {.line = look.base * .1, .lineWidth = 3, .edge = 2.4});
    const Point mark{number.x + (medal + ribbonWidth) / 2, number.y};
    Figure ornament(c, wanted.size);
    ornament.add(matter::chased(metal::gold, 5), star(mark, 5, 25, 11));
    for (const double side : {-1., 1.})
        ornament.add(matter::cast(metal::gold), leaf(mark + Point{side * 34, 0}, mark + Point{side * 104, 0}, 6));
    place(c, ornament.canvas, 2);
    panel(c, {number.x - medal, top, 2 * medal, high}, 24, look.fieldHue(), look.rim(6));
}

// A strip of words that ends where the reels begin. The number stands before the strip or, if the record has room for
// it there, in the strip.
void captionStrip(cairo_t* c, const SlotGame& game, const slots::FreeCounterSpec::Sign& sign, const std::string& text, const Hue& hue, Size size,
                  std::string_view language) {
    const SlotLook& look = game.look;
    const double foot = std::min(size.h, game.reels().y + 3 - sign.at.y), height = std::min(38., foot - 1), top = foot - height,
                 right = sign.number.at.x > sign.at.x ? sign.number.at.x - sign.at.x + 8 : size.w - 16;
    panel(c, {3, top, size.w - 6, height - 2}, height * .45, counterHue(look, hue), look.rim(3));
    goldenName(c, look, text, 25, {(16 + right) / 2, top + height / 2 - 1}, right - 24, language);
}

void addCaptions(Gallery& gallery, const SlotGame& game) {
    const slots::FreeCounterSpec& counter = game.spec.free.counter;
    const auto add = [&](const slots::FreeCounterSpec::Sign& sign, const Texts& text, const Hue& hue) {
        gallery.add(sign.caption.key, [game, &sign, &text, &hue](cairo_t* c, const Wanted& wanted) {
            captionStrip(c, game, sign, in(text, wanted.language, game.spec.free.multiplier), hue, wanted.size, wanted.language);
        });
    };
    gallery.add(counter.games.plate.key, [game](cairo_t* c, const Wanted& wanted) {
        const auto [above, high] = counterField(game);
        panel(c, {3, wanted.size.h / 2 - above - high / 2, wanted.size.w - 6, high}, 14, game.look.fieldHue(), game.look.rim(3));
    });
    add(counter.games, words::gamesLeft, hue::green);
    add(counter.multiplier, counter.multiplier.number.at.width > 0 ? words::prizesTimes : words::allPrizesTimes, hue::violet);
    add(counter.won, words::gamesWon, hue::red);
}

// ---------------------------------------------------------------- total

// A title without a board. The client writes the total beneath it.
void totalTitle(cairo_t* c, const SlotLook& look, const Wanted& wanted, double burst = 1) {
    const auto [width, height] = wanted.size;
    coinBurst(c, wanted.size, look, burst);
    headline(c, look, in(words::totalWin, wanted.language), {width / 2, height * .56}, height * .46, width - height, wanted.language);
}

void totalFrame(cairo_t* c, const SlotLook& look, const slots::TotalWinSpec& total, const Texts& feature, const Wanted& wanted) {
    if (slots::hasTotalBoard(total)) return totalTitle(c, look, wanted);
    titledBoard(c, look, in(words::totalWin, wanted.language), wanted);
    for (auto [name, at] : {std::pair{words::gameWin, &total.game.at}, {feature, &total.feature.at}}) {
        if (at->width <= 0) continue;
        // The box stays clear of the board's frame.
        valueBox(c, look, {at->x + 10, at->y, at->width - 20, at->height}, 0);
        const double y = at->y < 104 ? at->y + at->height + 17 : at->y - 17;  // the name stays clear of the title
        valueName(c, look, in(name, wanted.language), 18, {at->x + at->width / 2, y}, at->width);
    }
    totalInLight(c, look, total.total.at);
}

// ---------------------------------------------------------------- announcement

constexpr int introFrames = 15;

// The announcement of free games at the moment `t`, from 0 to 1: words spring up, shine, and stay. They name the number
// of free games or, if `number` is empty, the bonus.
void lead(cairo_t* c, const SlotGame& game, const Wanted& wanted, double t, std::string_view number) {
    const SlotLook& look = game.look;
    const Size size = wanted.size;
    const double grown = t < .2 ? smooth(0, .2, t) * 1.12 : 1 + .12 * smooth(.34, .2, t);
    const Point middle{size.w / 2, size.h / 2};
    glowSpot(c, middle, size.h * .5 * grown, alpha(look.accent, .6 * grown));
    coinBurst(c, size, look, smooth(0, 1, t));
    struct Row {
        std::string text;
        Font font;
        double y;
    };
    const std::string name = in(number.empty() ? words::bonus : words::freeGames, wanted.language);
    const auto fitting = [&](double share) { return fitted(name, look.face.at(size.h * share, 2, wanted.language), size.w * .84); };
    std::vector<Row> rows{{name, fitting(.46), 0}};
    if (!number.empty())
        rows = {{numbered(number, game.spec.free.award), {look.face.rankFace, size.h * .54, 2}, -size.h * .17},
                {name, fitting(.27), size.h * .23}};
    const double gleam = lerp(-size.w * .7, size.w * .7, smooth(.3, .8, t));
    const Drawing words = [&](cairo_t* c) {
        for (const Row& row : rows) {
            metalLabel(c, row.text, row.font, {0, row.y},
                       {.line = look.base * .1, .lineWidth = 6, .edge = row.font.size * .075});
            added(painted(lettering(row.text, row.font, {0, row.y}),
                          along({gleam - 50, 0}, {gleam + 50, 24},
                                {{0, {0xffffff, 0}}, {.5, {0xffffff, .8}}, {1, {0xffffff, 0}}})))(c);
        }
    };
    placed(words, middle, std::max(.05, grown))(c);
}

void banner(cairo_t* c, const SlotGame& game, const Wanted& wanted, std::string_view number) {
    panel(c, {12, 12, wanted.size.w - 24, wanted.size.h - 30}, 34, game.look.panelHue(), game.look.rim(6), .92);
    lead(c, game, wanted, 1, number);
}

}  // namespace

void addCounterRibbon(Gallery& gallery, const SlotGame& game) {
    gallery.add(game.spec.free.counter.games.caption.key, [game](cairo_t* c, const Wanted& wanted) { counterRibbon(c, game, wanted); });
    if (!has(game.spec, slots::Role::grand)) addTitleFor(gallery, game, false);
}

void addTotal(Gallery& gallery, const SlotLook& look, const slots::TotalWinSpec& total, const Texts& feature) {
    gallery.add(total.frame.key, [&look, &total, feature](cairo_t* c, const Wanted& wanted) { totalFrame(c, look, total, feature, wanted); });
}

void addFreeGames(Gallery& gallery, const SlotGame& game) {
    const slots::FreeSpec& free = game.spec.free;
    addTotal(gallery, game.look, game.spec.total, words::featureWin);
    gallery.add(free.bar.picture.key, [game](cairo_t* c, const Wanted& wanted) { freeBar(c, game, wanted); });
    constexpr int headingFrames = 8;
    gallery.addClip(game.spec.total.heading.prefix, headingFrames, [game](cairo_t* c, const Wanted& wanted) {
        totalTitle(c, game.look, wanted, .9 + .2 * pulse(double(wanted.frame) / headingFrames));
    });
    gallery.add(free.banner.key, [game](cairo_t* c, const Wanted& wanted) { banner(c, game, wanted, "#"); });
    gallery.add(free.more.key, [game](cairo_t* c, const Wanted& wanted) { banner(c, game, wanted, "+#"); });
    if (free.counter.retreatsTo.x != 0 && !has(game.spec, slots::Role::grand)) addTitleFor(gallery, game, true);
    gallery.add(free.counter.games.caption.key, [game, &free](cairo_t* c, const Wanted& wanted) {
        if (free.counter.retreatsTo.x != 0)
            return has(game.spec, slots::Role::grand) ? counterRibbon(c, game, wanted) : counterBoard(c, game, wanted);
        counterPlate(c, game.look, free.counter.games, words::freeGames, hue::green, wanted);
    });
    gallery.add(free.counter.multiplier.caption.key, [game, &free](cairo_t* c, const Wanted& wanted) {
        counterPlate(c, game.look, free.counter.multiplier, words::multiplier, hue::violet, wanted);
    });
    if (free.counter.games.number.at.x < free.counter.games.at.x) addCaptions(gallery, game);
    gallery.add(slots::multiplierBadge.key, [game](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, 2, wanted.size.w - 4, wanted.size.h - 6}, 14, hue::red, game.look.rim(2.4));
    });
    gallery.addClip(free.intro, introFrames, [game](cairo_t* c, const Wanted& wanted) {
        lead(c, game, wanted, double(wanted.frame) / (introFrames - 1), introducesBonus(game.spec) ? "" : "#");
    });
    addWordedButton(gallery, game.look, game.spec.total.button.key, words::goOn, act::start, game.spec.total.button.ending);
}

}  // namespace art
