/*
 * Turns the JSON of a game into passes of rolls and plays them as a chain of timers and callbacks.
 * `play` runs a fixed timetable, and the left drummer's return starts `nextRoll`. Each roll goes
 * through `openPanels`, `showRollResult` and `closePanels` back to `nextRoll`, while `roll`,
 * `reels` and `rewards` name the current one. What belongs to a single storm lives in
 * `stormLayer`, which is disposed of at the end. Circles and won symbols live in `signLayer`,
 * where `light` and `dropSymbol` still find the symbols afterwards.
 */
#include "client/widget/slot/games/slot_tavrenic_storm.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/games/slot_tavrenic_bonusReelPanel.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace tavrenic = slots::tavrenic;

namespace {

// The times of the events, in seconds since the storm's start.
constexpr double cellsMove = 1.15, sparksFly = 2.85, circlesLight = 3.25, rightDrums = 3.45, windBlows = 4.25,
                 skyDarkens = 4.65, leftDrums = 5.65, lightningStrikes = 6.45;
constexpr double firstRoll = 0.8;  // seconds after the left drummer has come to rest

// Four times in seconds, then two y positions: the table slides from 640 up to 136, which is 504
// units in half a second.
constexpr double sparkRises = 0.2, focusFlies = 0.3, panelsOpen = 0.1, tableSlides = 0.5, tableTop = 136,
                 stageEnd = 640;
constexpr double moneyStays = 0.6, moneyCounted = 0.5, symbolFlies = 1, symbolStays = 0.5, panelsStay = 1.8;
// The fade must be the shorter of the two: `addCircles` runs at its end, and the next roll then
// takes one of those circles off.
constexpr double againFades = 0.2, afterAgain = 0.5;
constexpr double smallSymbol = 0.2, keptSymbol = 0.6, symbolGrows = 0.2, symbolFades = 0.5;
constexpr double lightTurns = 360. / 16 / ticksPerSecond;  // the seconds of a whole turn, at 16 degrees per tick

int signNumbered(std::string_view code) {
    const auto found = std::ranges::find(tavrenic::signs, code, &tavrenic::Weather::code);
    return found == std::end(tavrenic::signs) ? -1 : int(found - tavrenic::signs);
}

bool isRolled(const std::string& code) {
    return std::ranges::count(tavrenic::signs, code, &tavrenic::Weather::wild) > 0 ||
           std::ranges::count(tavrenic::feverSymbols, code) > 0;
}

// Unknown codes are dropped without leaving a gap. A result of three with one unknown code has
// size 2, and `read` then leaves out the whole roll.
std::vector<std::string> rolledCodes(const Json& list) {
    std::vector<std::string> codes;
    for (const Json& code : listOf(list))
        if (isRolled(textOf(code))) codes.push_back(textOf(code));
    return codes;
}

slot_tavrenic_storm::Roll rollOf(const Json& type, const Json& data) {
    const Json& result = field(data, "result");
    slot_tavrenic_storm::Roll roll{.sign = signNumbered(textOf(type)),
                                   .codes = rolledCodes(field(data, "bonus_imagedata")),
                                   .result = rolledCodes(field(data, "bonusreels")),
                                   .won = amountOf(field(result, "winamt")).value_or(0),
                                   .wildChange = textOf(field(result, "wildchg")),
                                   .row = slots::countOf(field(result, "payrow")),
                                   .feverSymbol = {}};
    const std::string symbol = textOf(field(result, "winunit"));
    // A fever symbol counts only in a roll that pays no money, so `showRollResult` can decide by
    // `won` first.
    if (roll.won == 0 && flagOf(field(result, "allsame")) && isRolled(symbol)) roll.feverSymbol = symbol;
    if (!isRolled(roll.wildChange)) roll.wildChange.clear();
    return roll;
}

}  // namespace

// Keeps only rolls that can be played: the later steps use the sign as an index without checking
// it and expect three results. `::field` reads from JSON, as the plain name would mean the member
// `field`.
slot_tavrenic_storm::StormData slot_tavrenic_storm::read(const Json& game, const slots::DrawResult& result,
                                                         const slots::SlotSpec& spec, const slots::Setup& setup) {
    StormData draw;
    for (const Json& win : listOf(::field(game, "paylinedata")))
        if (numberOf(::field(win, "paylinenumber")) <= 0 && draw.cells.empty())
            draw.cells = slots::flaggedCells(::field(win, "paylinepattern"), spec);

    const Json& data = ::field(game, "bonusdata");
    const Json& types = listOf(::field(data, "bonusgame_type"));
    for (const Json& pass : listOf(::field(data, "bonusgame_data"))) {
        // A pass without playable rolls stays in the list, and `nextRoll` steps over it. Types and
        // rolls pair up by position, and a surplus on either side is ignored: 3 types and 2 rolls
        // give at most 2.
        auto& rolls = draw.passes.emplace_back();
        for (std::size_t i = 0; i < std::min(types.size(), listOf(pass).size()); ++i)
            if (Roll roll = rollOf(types[i], pass[i]); roll.sign >= 0 && !roll.codes.empty() && roll.result.size() == 3)
                rolls.push_back(std::move(roll));
    }

    const Json& letters = listOf(::field(data, "allsameaward_symbol"));
    for (const Json& listed : listOf(::field(data, "allsameaward"))) {
        auto award = slots::decodeAllSame(listed, result, spec, setup);
        const std::string letter = draw.fevers.size() < letters.size() ? textOf(letters[draw.fevers.size()]) : "";
        // The letters A to H select the places 0 to 7, so C gives `feverSymbols[2]`. Other text
        // leaves the symbol empty, but the award is kept.
        const bool known = letter.size() == 1 && letter[0] >= 'A' && letter[0] <= 'H';
        if (award)
            draw.fevers.push_back({std::move(*award), amountOf(::field(listed, "winamt")).value_or(0),
                                   known ? std::string(tavrenic::feverSymbols[letter[0] - 'A']) : ""});
    }
    return draw;
}

slot_tavrenic_storm::slot_tavrenic_storm(const Playfield& field, slot_tavrenic_sky& sky)
    : field(field), sky(sky), signLayer(field.screen.add(std::make_unique<Node>(), &field.bar)) {
    signLayer.touchable(false);
    for (int sign = 0; sign < tavrenic::signCount; ++sign) {
        const std::string clip = tavrenic::ofSign(tavrenic::signClip.prefix, sign);
        const auto [x, y] = tavrenic::signAt(sign);
        signs[std::size_t(sign)].clip =
            &::put(signLayer, ClipArt{clip, Media::Game, tavrenic::signClip.rate},
                   {x, y, tavrenic::signSize, tavrenic::signSize}, signLayer.scope().clock());
        signs[std::size_t(sign)].clip->stop();
    }
}

Point slot_tavrenic_storm::middleOf(int sign) const {
    const auto [x, y] = tavrenic::signAt(sign);
    return {x + tavrenic::signSize / 2, y + tavrenic::signSize / 2};
}

// Looping clips go to the layer that outlasts the storm. The others go to `stormLayer`, so a call
// with `loops` false needs a storm in progress.
Clip& slot_tavrenic_storm::put(const ClipArt& art, int sign, Point middle, bool loops) {
    const std::string clip = tavrenic::ofSign(art.prefix, sign);
    Clip& shown = putCentred(loops ? signLayer : *stormLayer, ClipArt{clip, Media::Game, art.rate, art.size}, middle);
    shown.loops(loops);
    return shown;
}

void slot_tavrenic_storm::explode(int sign, Point middle) {
    Clip& clip = put(tavrenic::burst, sign, middle);
    clip.complete.connect(clip.scope(), [&clip] { clip.dispose(); });
}

// ---- the storm gathers

void slot_tavrenic_storm::play(const StormData& drawn, Done done) {
    // Only the address is kept, so the caller's `StormData` must live until `done` is called.
    draw = &drawn;
    over = std::move(done);
    pass = rollIndex = 0;
    sum = 0;
    stormLayer = &field.screen.make<Node>();
    stormLayer->touchable(false);
    stormLayer->clipRect(Rect{playArea.x, playArea.y, playArea.width, playArea.height});
    assets.soundManager.playSfx(assets.gameAssetsManager, tavrenic::listenUp, SoundOf::game, 0, 350);

    Clock& motion = stormLayer->scope().clock();
    motion.after(cellsMove, [this] { field.frames.show({.cells = draw->cells}, field.round.draw, false); });
    motion.after(sparksFly, [this] { throwSparks(); });
    motion.after(circlesLight, [this] { addCircles(); });
    motion.after(rightDrums, [this] { sky.drumRight(); });
    motion.after(windBlows, [this] { blow(); });
    motion.after(skyDarkens, [this] { sky.darken(); });
    // The rolls wait for the drummer, not for a fixed time. The earliest start is 5.65 + 0.2 + 0.8
    // = 6.65 seconds, so the lightning at 6.45 comes first. The drummer isn't part of
    // `stormLayer`, so his callback is tied to its scope by `guard`.
    motion.after(leftDrums, [this] {
        sky.drumLeft(stormLayer->scope().guard(
            [this] { field.whenWatched(stormLayer->scope(), firstRoll, [this] { nextRoll(); }); }));
    });
    motion.after(lightningStrikes, [this] {
        field.lines.showOnly(0);
        sky.flash(*stormLayer);
    });
}

// Lets a spark fly up from each cell. In each column, the first spark ends in a burst at the weather symbol.
void slot_tavrenic_storm::throwSparks() {
    std::array<bool, tavrenic::signCount> burst{};
    for (const slots::Cell cell : draw->cells) {
        const Area at = field.reels.cell(cell);
        const auto [width, height] = tavrenic::spark.size;
        const double x = at.x + 60;
        Clip& spark =
            ::put(*stormLayer, tavrenic::spark, {x - width / 2, at.y - 24, width, height}, stormLayer->scope().clock());
        spark.loops(false);
        // The end is a fixed height, so sparks from different rows arrive together, and those from
        // lower rows fly faster.
        stormLayer->scope().clock().tween(spark, sparkRises, {{Property::y, 50}});
        // Columns count from 1, places in `burst` from 0. Of two cells in column 3, the first
        // finds `burst[2]` false and gets the burst, while the second finds it true.
        const bool first = !std::exchange(burst[std::size_t(cell.column - 1)], true);
        spark.complete.connect(spark.scope(), [this, &spark, x, first, sign = cell.column - 1] {
            if (first) explode(sign, {x - 6, 130});
            spark.dispose();
        });
    }
}

void slot_tavrenic_storm::addCircles() {
    for (const slots::Cell cell : draw->cells) {
        // A circle belongs to the sign of the symbol drawn in the cell. If that is no weather
        // symbol, the column decides: column 4 gives sign 3.
        const int shown = signNumbered(field.round.draw.at(cell)), sign = shown < 0 ? cell.column - 1 : shown;
        Sign& above = signs[std::size_t(sign)];
        above.clip->frame(1);
        Clip& circle = put(tavrenic::circle, sign, middleOf(sign), true);
        // Circles of one sign share a spot, so only the front one is visible. Three cells give
        // three circles, and each roll of the sign takes one off and uncovers the next.
        circle.visible(above.circles.empty());
        above.circles.push_back(&circle);
    }
}

void slot_tavrenic_storm::blow() {
    const auto [width, height] = tavrenic::blow.size;
    Clip& wind = ::put(*stormLayer, tavrenic::blow, {756, 90, width, height}, stormLayer->scope().clock());
    wind.loops(false);
    wind.complete.connect(wind.scope(), [&wind] { wind.dispose(); });
    stormLayer->scope().clock().tween(wind, 1, {{Property::x, 606}, {Property::y, -10}});
}

// ---- each sign rolls

void slot_tavrenic_storm::nextRoll() {
    while (pass < draw->passes.size() && draw->passes[pass].empty()) ++pass;
    if (pass == draw->passes.size()) {
        // `stormLayer` and `over` are emptied before the callback runs, so it may call `play` for
        // a new storm without having its values overwritten here.
        std::exchange(stormLayer, nullptr)->dispose();
        return std::exchange(over, {})();
    }
    if (rollIndex == draw->passes[pass].size()) {
        ++pass;
        rollIndex = 0;
        return pass < draw->passes.size() ? rollAgain() : nextRoll();
    }
    // `roll` stays on this entry until `nextRoll` runs again, so the later steps can read it,
    // although `rollIndex` already names the entry after it.
    roll = &draw->passes[pass][rollIndex++];
    Sign& sign = signs[std::size_t(roll->sign)];
    // Circles come from the cells and rolls from the bonus data, so a sign may have more rolls
    // than circles. Such a roll goes on without one.
    if (!sign.circles.empty()) {
        sign.circles.front()->dispose();
        sign.circles.pop_front();
        if (!sign.circles.empty()) sign.circles.front()->visible(true);
    }
    playEffect(tavrenic::ofSign(tavrenic::signSound, roll->sign));
    Clip& focus = put(tavrenic::focus, roll->sign, middleOf(roll->sign));
    focus.complete.connect(focus.scope(), [this, &focus, &sign] {
        const Spot to = tavrenic::stallOf(roll->sign).focus;
        const auto there = [this, &focus, &sign, to] {
            sign.clip->play();
            explode(roll->sign, {to.x, to.y});
            focus.dispose();
            stormLayer->scope().clock().after(panelsOpen, [this] { openPanels(); });
        };
        stormLayer->scope().clock().tween(focus, focusFlies, {{Property::x, to.x}, {Property::y, to.y}},
                                          {.done = there});
    });
}

void slot_tavrenic_storm::rollAgain() {
    playEffect(tavrenic::listenAgain);
    const auto [width, height] = tavrenic::again.size;
    Clip& call =
        ::put(*stormLayer, tavrenic::again, {480 - width / 2, 230, width, height}, stormLayer->scope().clock());
    call.loops(false);
    call.complete.connect(call.scope(), [this, &call] {
        const auto gone = [this, &call] {
            call.dispose();
            addCircles();
        };
        Clock& motion = stormLayer->scope().clock();
        motion.tween(call, againFades, {{Property::alpha, 0}}, {.done = gone});
        field.whenWatched(stormLayer->scope(), afterAgain, [this] { nextRoll(); });
    });
}

// The panel's callback to `showRollResult` is what carries the storm on from here. `closePanels`
// disposes of both `reels` and `rewards`, so neither pointer may be used after that until the next
// roll opens its panels.
void slot_tavrenic_storm::openPanels() {
    const tavrenic::Stall& stall = tavrenic::stallOf(roll->sign);
    reels = &stormLayer->make<slot_tavrenic_bonusReelPanel>(roll->sign, roll->codes, roll->result,
                                                            [this] { showRollResult(); });
    reels->at(stall.reels.x, stall.reels.y);
    const std::string table = tavrenic::ofSign(tavrenic::rewardTable.key, roll->sign);
    rewards = &stormLayer->make<Node>();
    putArt(*rewards, {table, tavrenic::rewardTable.width, tavrenic::rewardTable.height}, {});
    rewards->at(stall.rewards, stageEnd);
    stormLayer->scope().clock().tween(*rewards, tableSlides, {{Property::y, tableTop}});
}

// Each outcome must end in `closePanels`, or the storm would stand still. Without money, the roll
// wins a fever symbol or closes at once. With money, a change of the sign's wild comes first if
// there is one, and the amount is shown when it is done.
void slot_tavrenic_storm::showRollResult() {
    if (roll->won == 0) return roll->feverSymbol.empty() ? closePanels() : winSymbol();
    if (roll->wildChange.empty()) return showMoney();
    reels->wildChange(tavrenic::signs[roll->sign].wild, roll->wildChange, [this] { showMoney(); });
}

void slot_tavrenic_storm::markRow() {
    reels->blinkRedLine();
    // Rows count from 1: row 1 is marked at `firstRow`, row 3 two pitches below it. For a number
    // outside the table only the red line blinks, as the mark would miss the rows.
    if (roll->row < 1 || roll->row > tavrenic::rewardRows) return;
    const auto [width, height] = tavrenic::rowMark.size;
    const double top = tavrenic::firstRow + (roll->row - 1) * tavrenic::rowPitch;
    ::put(*rewards, tavrenic::rowMark, {(tavrenic::rewardTable.width - width) / 2, top, width, height},
          rewards->scope().clock());
}

void slot_tavrenic_storm::showMoney() {
    const Caption& place = tavrenic::stallOf(roll->sign).won;
    Text& won = ::put(*stormLayer, place, shownMoney(roll->won));
    shrinkToBox(won);
    markRow();
    stormLayer->scope().clock().after(moneyStays, [this, &won] {
        const auto show = [&won](Money remaining) { won.text(shownMoney(remaining)); };
        countIntoWin(roll->won, show, [this, &won] {
            stormLayer->scope().clock().after(moneyCounted, [this, &won] {
                won.dispose();
                closePanels();
            });
        });
    });
}

void slot_tavrenic_storm::countIntoWin(Money amount, std::function<void(Money)> showRemainder, Done done) {
    // `before` must be captured ahead of `sum += amount`. With 500 won so far and a new 200, a
    // `moved` of 50 shows 150 in the panel and 550 on the bar; the new sum would give 750.
    const auto show = [this, amount, showRemainder = std::move(showRemainder), before = sum](Money moved) {
        showRemainder(amount - moved);
        field.bar.win(before + moved);
    };
    sum += amount;
    field.moneyCounter.count(amount, tavrenic::bonusCount.step(amount), show, std::move(done));
}

void slot_tavrenic_storm::winSymbol() {
    playEffect(tavrenic::focusSound);
    const Spot panel = tavrenic::stallOf(roll->sign).reels;
    Clip& focus = put(tavrenic::focus, roll->sign, {panel.x + 192, 284});
    focus.rate(9);
    focus.complete.connect(focus.scope(), [this, &focus, panel] {
        focus.dispose();
        const std::string picture = std::string(tavrenic::rolledPicture) + roll->feverSymbol;
        const Art art{picture, int(tavrenic::rolled.width), int(tavrenic::rolled.height)};
        Node& symbol = putCentred(*stormLayer, art, {panel.x + 196, 278});
        symbol.scale(smallSymbol);
        assets.soundManager.playSfx(assets.gameAssetsManager, tavrenic::flightSound, SoundOf::game, 0, 100);
        const auto [x, y] = tavrenic::signAt(roll->sign);
        const auto there = [this, &symbol] {
            // `take` moves the symbol out of `stormLayer`, with which it would vanish at the end
            // of the storm. `symbols` files it by name for `light`, and a symbol won twice is kept
            // twice.
            symbols[roll->feverSymbol].push_back(&signLayer.add(symbol.take()));
            playEffect(tavrenic::rewardSound);
            markRow();
            stormLayer->scope().clock().after(symbolStays, [this] { closePanels(); });
        };
        stormLayer->scope().clock().tween(symbol, symbolFlies,
                                          {{Property::x, x + 37},
                                           {Property::y, y - 16},
                                           {Property::scaleX, keptSymbol},
                                           {Property::scaleY, keptSymbol}},
                                          {.done = there});
    });
}

void slot_tavrenic_storm::closePanels() {
    stormLayer->scope().clock().after(panelsStay, [this] {
        signs[std::size_t(roll->sign)].clip->stop();
        Clock& motion = stormLayer->scope().clock();
        const auto gone = [this] {
            reels->dispose();
            rewards->dispose();
            field.whenWatched(stormLayer->scope(), 0, [this] { nextRoll(); });
        };
        // The reels move down by the same 504 units as the table and in the same time, so the
        // table's `done` serves for both.
        motion.tween(*reels, tableSlides, {{Property::y, reels->y() + stageEnd - tableTop}});
        motion.tween(*rewards, tableSlides, {{Property::y, stageEnd}}, {.done = gone});
    });
}

// ---- the symbols of fevers

void slot_tavrenic_storm::light(std::string_view symbol, Done done) {
    const auto won = symbols.find(symbol);
    // With no such symbol left, `done` is called at once, so the caller's sequence still goes on.
    if (won == symbols.end() || won->second.empty()) return done();
    // The latest one leaves the list, so each won symbol is lit once. `litSymbol` holds a single
    // symbol: call `dropSymbol` before the next `light`, or the former one stays on the screen.
    litSymbol = won->second.back();
    won->second.pop_back();
    const auto grown = [this, done = std::move(done)] {
        // The light is added after the growth, when `litSymbol` has reached its final place 52
        // units lower. The linear ease keeps the pace even from one turn to the next.
        turningLight = &putCentred(signLayer, tavrenic::turningLight, {litSymbol->x(), litSymbol->y()});
        turningLight->scope().clock().tween(*turningLight, lightTurns, {{Tilt::rotation, Angle::turns(1)}},
                                            {.ease = linear, .repeat = -1});
        done();
    };
    litSymbol->scope().clock().tween(*litSymbol, symbolGrows,
                                     {{Property::y, litSymbol->y() + 52}, {Property::scaleX, 1}, {Property::scaleY, 1}},
                                     {.done = grown});
}

void slot_tavrenic_storm::dropSymbol() {
    // The members are emptied before the fade starts, so a second call finds nothing to drop. Each
    // node disposes of itself when it has faded.
    for (Node* node : {std::exchange(litSymbol, nullptr), std::exchange(turningLight, nullptr)})
        if (node)
            node->scope().clock().tween(*node, symbolFades, {{Property::alpha, 0}},
                                        {.done = [node] { node->dispose(); }});
}
