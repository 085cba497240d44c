#include "tour/slots/Readouts.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "operator/slots/wire.h"
#include "records/skins/BrandSkins.h"
#include "records/slots/payTable.h"
#include "tour/slots/Painting.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>

namespace {

template <class Kind>
const Kind* childOf(const Slot& slot) {
    for (const auto& child : slot.children())
        if (const auto* found = dynamic_cast<const Kind*>(child.get())) return found;
    return nullptr;
}

const Text& balanceIn(const game_header& header) {
    const Area& place = Enviroment::brand().skins->header->balance.at;
    for (const auto& child : header.children())
        if (const auto* text = dynamic_cast<const Text*>(child.get()); text && text->x() == place.x) return *text;
    throw std::runtime_error("the header shows no balance");
}

// The replies of different games have the multiplier in one of three places.
const Json& multiplierOf(const Json& game) {
    for (const char* key : {"bonus_multiplier", "multiplier"})
        if (game.contains(key)) return game.at(key);
    return field(game, "bonusdata", "multiplier");
}

}  // namespace

Readouts::Readouts(const Visit& visit, const Slot& slot, const SlotBet& bet, Money before, Money paid)
    : visit(visit),
      slot(slot),
      field(slot.playfield()),
      bet(bet),
      least(before - bet.total),
      paid(paid),
      balance(balanceIn(*childOf<game_header>(slot))),
      named(*childOf<PayLineBox>(slot)),
      owned(least) {}

void Readouts::watch(const Json* shown, std::int64_t gamesWon) {
    landed = landed || shown;
    if (shown) watchGamesWon(*shown, gamesWon);
    if (shown) watchBadges(*shown);
    watchBet();
    watchBalance();
    if (shown) watchNamedLine(*shown);
}

// The bar's texts are, in this order: the number of lines (if the player can choose it), the stake on a line, the whole
// bet, and the win.
void Readouts::watchBet() const {
    const auto texts = textsIn(field.bar);
    std::vector<std::string> expected{visit.world.written(bet.stake), visit.world.written(bet.total), texts.back()};
    if (has(field.spec, slots::Role::lineCount)) expected.insert(expected.begin(), std::to_string(bet.lines));
    must(texts == expected, "the bar shows another bet: " + spaced(texts) + " instead of " + spaced(expected));
}

// The balance may grow only after the reels have shown the result, and only by what the round has paid.
void Readouts::watchBalance() {
    const std::string& text = balance.text();
    const Money left = amountIn(field.bar.shownWin()), counted = std::exchange(win, left) - left;
    if (text == lastBalance) return;
    const Money now = amountIn(text);
    must(counted <= 0 || lastBalance.empty() || now - owned == counted,
         "the balance gains other money than is counted");
    must(text == visit.world.written(now), "the balance reads " + text);
    must(now >= owned && now <= (landed ? least + paid : least), "the balance goes to " + text);
    owned = now;
    lastBalance = text;
}

// While a won line is drawn alone, its name must be shown and its symbols must be marked.
void Readouts::watchNamedLine(const Json& shown) {
    if (!named.visible()) return lastNamed.clear();
    const auto texts = textsIn(named);
    if (texts != lastNamed) namedFor = 0;
    watchBoxes(int(amountIn(texts.front())));
    if (texts == lastNamed) return;
    // The won lines are shown in turn until the reels turn again.
    if (lastNamed.empty()) wins = shown.at("paylinedata");
    lastNamed = texts;
    // Features may keep frames on other cells.
    const bool features = field.round.inFree || shown.at("bonus") != 0;
    const auto isNamed = [&](const Json& win) {
        const int line = win.value("paylinenumber", 0);
        const Money amount = win.at("paylineamt");
        const bool counted =
            line > 0 ? texts.front() == langText("lines") + " " + std::to_string(line) : amountIn(texts.front()) == 0;
        return counted && texts.at(1) == langText("win") &&
               texts.back() == (amount > 0 ? visit.world.written(amount) : "") && drawsOnly(line) &&
               (features || (marksOnly(standin::cellsIn(win, field.spec)) && framesOnlyAs(line)));
    };
    must(std::any_of(wins.begin(), wins.end(), isNamed), "a line is named that hasn't won so: " + spaced(texts));
}

bool Readouts::drawsOnly(int line) const {
    const Name picture = field.spec.lines.picture;
    for (int other = 1; !picture.empty() && other <= field.spec.lines.count; ++other)
        if (other != line && showsPicture(slot, assets.gameAssetsManager.texture(numbered(picture, other))))
            return false;
    return true;
}

// Whether no frames have the colour of another line.
bool Readouts::framesOnlyAs(int line) const {
    const slots::FrameSpec& frame = field.spec.winFrame;
    if (!frame.outlined || frame.line.empty() || line <= 0) return true;
    for (int other = 1; other <= (frame.hues > 0 ? frame.hues : field.spec.lines.count); ++other)
        if (frame.lineOf(other) != frame.lineOf(line) && showsClip(field.frames, frame.lineOf(other))) return false;
    return true;
}

// The lines whose boxes look as a blinking box does between two blinks.
std::set<int> Readouts::darkLines() const {
    const slots::LineSpec& lines = field.spec.lines;
    std::set<int> dark;
    if (lines.box.empty() || lines.frames.between < 0) return dark;
    for (int line = 1; line <= bet.lines; ++line) {
        const auto looks = assets.gameAssetsManager.frames(numbered(lines.box, line));
        if (showsPicture(slot, looks.at(std::size_t(lines.frames.between)))) dark.insert(line);
    }
    return dark;
}

// Looks for the exact name of the picture. The client takes all pictures whose names begin with the line's.
bool Readouts::isLit(int line) const {
    const slots::LineSpec& lines = field.spec.lines;
    if (lines.box.empty() || lines.frames.won < 0 || line <= 0) return true;
    const std::string picture = numbered(lines.box, line) + "000" + std::to_string(lines.frames.won + 1);
    return showsPicture(slot, assets.gameAssetsManager.texture(picture));
}

// The box of the named line must blink, and no other box.
void Readouts::watchBoxes(int named) {
    constexpr int lit = 10, blinked = 32;  // ticks after which the box is lit, and after which it is between two blinks
    if (++namedFor == lit) {
        darkBefore = darkLines();
        must(isLit(named), "line " + std::to_string(named) + " is named, but its box isn't lit");
    }
    if (namedFor != blinked) return;
    for (const int line : darkLines())
        must(line == named || darkBefore.contains(line),
             "the box of line " + std::to_string(line) + " blinks for line " + std::to_string(named));
}

// In free games with a multiplier, badges lie on the won symbols. They must show that multiplier.
void Readouts::watchBadges(const Json& shown) const {
    for (const std::string& text : textsIn(field.frames))
        must(!text.starts_with('x') || text == "x" + multiplierOf(shown).dump(),
             "a won symbol shows " + text + " instead of " + multiplierOf(shown).dump());
}

void Readouts::watchGamesWon(const Json& shown, std::int64_t inAll) const {
    const auto* view = childOf<FreeView>(slot);
    const slots::FreeCounterSpec::Sign& won = field.spec.free.counter.won;
    const std::string caption(won.caption.key);  // other signs may stand in the same place
    if (!view || caption.empty() || !showsPicture(*view, assets.gameAssetsManager.texture(caption))) return;
    const std::string seen = textAt(*view, won.number.at);
    must(seen.empty() || seen == shown.at("freespin").dump() || seen == std::to_string(inAll),
         "the free games that are won read " + seen);
}

void Readouts::watchFree(const Json& draw, const Json& game, std::int64_t gamesLeft, const std::vector<Money>& before) {
    const auto* view = childOf<FreeView>(slot);
    if (!view) return;
    const slots::FreeSpec& free = field.spec.free;
    const bool stands = free.bar.picture.key.empty();
    const auto same = [&](const Caption& place, const std::string& expected, const std::string& what) {
        const std::string seen = textAt(*view, place.at);
        must(seen.empty() || seen == expected, what + " read " + seen + " instead of " + expected);
    };
    // Several signs may be shown in turn in the same place.
    const auto signReads = [&](const slots::FreeCounterSpec::Sign& sign, std::int64_t number, const std::string& what) {
        const std::string caption(sign.caption.key);
        if (caption.empty() || showsPicture(*view, assets.gameAssetsManager.texture(caption)))
            same(sign.number, std::to_string(number), what);
    };
    for (const slots::Element& part : field.spec.scene)
        must(part.role != slots::Role::freeBack || showsPicture(slot, assets.gameAssetsManager.texture(part.art.key)),
             "a free game has the look of a paid spin");
    const char *games = "the free games that are left", *times = "the multiplier of the free games";
    if (stands) {
        signReads(free.counter.games, gamesLeft, games);
        if (const Json& own = multiplierOf(game); !own.is_null())
            signReads(free.counter.multiplier, numberOf(own), times);
    } else {
        same(free.bar.games, std::to_string(gamesLeft), games);
        if (!before.empty() && std::ranges::none_of(before, [&](Money sum) {
                return textAt(*view, free.bar.win.at) == visit.world.written(sum);
            }))
            same(free.bar.win, visit.world.written(before.front()), "the winnings of the free games");
        if (const Money ofAll = numberOf(::field(draw, "bonusdata", "multiplier")); ofAll > 0)
            same(free.bar.multiplier, numbered(free.bar.times, int(ofAll)), times);
    }
    for (const slots::Cue& cue : field.spec.cues)
        must(cue.event != slots::Event::freeMusic || !cue.music || cue.times != slots::forever ||
                 cue.stop == slots::Stop::itself || assets.soundManager.isBgSndPlaying(cue.sound),
             "free games are played without their music");
}

// Whether only won cells are marked. Only columns without a won cell are judged, since a won cell's picture may cover
// its neighbours. Some symbols, and wilds, keep their frames while other lines are shown.
bool Readouts::marksOnly(const std::vector<slots::Cell>& won) const {
    const Painting frames(field.frames);
    const auto window = field.reels.window();
    const auto showingOf = [&](const std::string& code) {
        return std::ranges::find(field.spec.symbols, code, &slots::Symbol::code)->showing;
    };
    const auto keepsFrame = [&](const std::string& code) {
        return showingOf(code) == slots::stays || slots::isWild(code);
    };
    for (int column = 1; column <= field.spec.grid.columns; ++column) {
        const auto& codes = window[std::size_t(column - 1)];
        const bool apart = std::ranges::count(won, column, &slots::Cell::column) == 0;
        if (!apart || field.frames.covers(column) || std::ranges::any_of(codes, keepsFrame)) continue;
        for (int row = 1; row <= field.spec.grid.rows; ++row)
            if (showingOf(codes[std::size_t(row - 1)]) != slots::blinks &&
                frames.covers(field.reels.cell({column, row})))
                return false;
    }
    return true;
}

// Judges only the sound for the size of the win. A sound for certain symbols, or for their number, may come before.
void Readouts::hearWin(const Json& shown, Money jackpot) const {
    const Money won = shown.at("winamount");
    for (const slots::WinSound& sound : field.spec.winSounds) {
        const Money unit = sound.fact == slots::Fact::times ? bet.total : bet.stake;
        const bool bySize = sound.fact == slots::Fact::times || sound.fact == slots::Fact::stakes;
        const bool fits = won >= sound.least * unit && (sound.below == 0 || won < sound.below * unit);
        if (bySize && !sound.sound.empty())
            must(fits || !visit.world.hears(sound.sound),
                 "a win of " + visit.world.written(won) + " sounds like another");
    }
    if (shown.at("bonus") != 0) return;  // the bonus may have paid, too
    for (const int bets : {5, 15, 50})
        for (const std::string& sound : visit.world.heard)
            must(won + jackpot >= bets * bet.total || !sound.ends_with("_x" + std::to_string(bets)),
                 "a win of " + visit.world.written(won) + " sounds like a larger one");
}
