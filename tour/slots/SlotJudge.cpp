#include "tour/slots/SlotJudge.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/prizeEffects.h"
#include "client/widget/slot/AwardSign.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/RunningLight.h"
#include "client/widget/slot/TotalWin.h"
#include "operator/betsAndItems.h"
#include "operator/slots/SlotMachine.h"
#include "operator/slots/wire.h"
#include "records/skins/awards.h"
#include "records/slots/cells.h"
#include "tour/slots/Painting.h"

#include <algorithm>
#include <cmath>
#include <set>
#include <typeinfo>

namespace {

template <class Kind>
bool childReads(const Slot& slot, const std::string& words) {
    return std::ranges::any_of(slot.children(), [&](const auto& child) {
        return dynamic_cast<const Kind*>(child.get()) && std::ranges::count(textsIn(*child), words) > 0;
    });
}

// Whether a node shows a number. Other characters may stand around it: "+3", "x5".
bool showsNumber(const Node& node, std::int64_t number) {
    return std::ranges::any_of(textsIn(node),
                               [&](const std::string& text) { return !text.empty() && amountIn(text) == number; });
}

// Whether a sign shows the value of a pick, either as text or by a picture of that name.
bool showsPick(const Node& sign, const std::string& pick, const std::string& asMoney) {
    const Money value = amountIn(pick.substr(pick.rfind('_') + 1));
    const auto texts = textsIn(sign);
    if (!texts.empty()) return std::ranges::count(texts, asMoney) > 0 || showsNumber(sign, value);
    bool found = false;
    eachVisible<Image>(sign, [&](const Image& image) {
        for (const auto& [name, picture] : assets.gameAssetsManager.pictures())
            if (picture == image.texture()) found = found || amountIn(name.substr(name.rfind('_') + 1)) == value;
    });
    return found;
}

// How many nodes lie on the screen, without the bar of free games, which may still be moving out.
std::size_t thingsOn(const Slot& slot) {
    return std::size_t(std::ranges::count_if(
        slot.children(), [](const auto& child) { return !dynamic_cast<const FreeView*>(child.get()); }));
}

// The rain of coins over the reels. A rain inside a `PrizeScene`, the display of a prize, belongs to that prize.
const Node* rainOn(const Slot& slot) {
    for (const auto& layer : slot.children())
        for (const auto& child : layer->children())
            if (dynamic_cast<const CoinRain*>(child.get()) && !dynamic_cast<const PrizeScene*>(layer.get()))
                return child.get();
    return nullptr;
}

Money bonusOf(const Json& outcome) {
    const Json& bonus = outcome.at("bonusamt");
    return (bonus.is_array() ? bonus.at(0) : bonus).get<Money>();
}

// Whether the server has turned that cell into a wild.
bool changed(const Json& outcome, slots::Cell cell, int columns) {
    const Json& cells = field(outcome, "bonusdata", "change_position");
    return std::count(cells.begin(), cells.end(), (cell.row - 1) * columns + cell.column - 1) > 0;
}

// Whether the bonus opens a stage of its own. A bonus that only changes cells, or the order in which they land, has
// none.
bool opensStage(const Json& outcome) {
    return outcome.at("bonus") != 0 && field(outcome, "bonusdata", "wild_features").is_null() &&
           field(outcome, "bonusdata", "map").is_null() &&
           (field(outcome, "bonusdata", "change_position").is_null() || outcome.at("freespin") != 0);
}

// The spins of all fevers, in the order of play. In a fever one symbol stays where it is while the reels spin again. A
// draw brings one fever or, in a storm, several.
std::vector<Json> feverSpinsOf(const Json& game) {
    std::vector<Json> spins;
    const auto add = [&](const Json& fever) {
        for (const Json& spin : listOf(field(fever, "bonusdata", "results"))) spins.push_back(spin);
    };
    if (game.at("bonus") == slots::allSameBonus) add(game);
    for (const Json& fever : listOf(field(game, "bonusdata", "allsameaward"))) add(fever);
    return spins;
}

Json respinsOf(const Json& outcome) {
    return outcome.at("bonus") == "respin" ? outcome.at("freespindata") : outcome.value("respindata", Json::array());
}

Money cashOf(const Json& reply) {
    const int kind = reply.at("jackpot").at("awards");
    return kind == 0 || kind == standin::itemAwardKind ? 0 : reply.at("jackpot").at("amount").get<Money>();
}

}  // namespace

bool showsPicture(const Node& node, const Texture& picture) {
    if (!node.visible()) return false;
    if (const auto* image = dynamic_cast<const Image*>(&node); image && image->texture() == picture) return true;
    return std::ranges::any_of(node.children(), [&](const auto& child) { return showsPicture(*child, picture); });
}

bool showsClip(const Node& node, std::string_view prefix, const Where& place) {
    const std::vector<Texture> frames = assets.gameAssetsManager.frames(prefix);
    bool shows = false;
    eachVisible<Image>(node, [&](const Image& image) {
        shows = shows || (std::ranges::count(frames, image.texture()) > 0 && (!place || place(image)));
    });
    return shows;
}

SlotJudge::SlotJudge(Visit& visit, const Slot& slot, const SlotBet& bet, const Json& table, Json reply, Money before,
                     Money allWon, std::string round)
    : visit(visit),
      slot(slot),
      field(slot.playfield()),
      checks(gameChecksOf(field.spec.id)),
      bet(bet),
      table(table),
      drawn(std::move(reply)),
      allWon(allWon),
      round(std::move(round)),
      atRest(thingsOn(slot)),
      fever(feverSpinsOf(drawn.at("game"))),
      rain(rainOn(slot)),
      readouts(visit, slot, bet, before, allWon) {
    const Json& first = drawn.at("game");
    if (first.at("bonus") == slots::lightBonus)
        for (Money sum = 0; const Json& run : first.at("bonusdata").at("results"))
            sums.insert(sum += run.at("totalwin").get<Money>());
    const Json free = first.at("bonus") == "respin" ? Json::array() : first.at("freespindata");
    expect(first, false);
    if (first.contains("respindata")) totals.insert(sum);  // respins are summed up with the spin that won them
    const Money paidBefore = totals.empty() ? 0 : sum;
    for (const Json& game : free) expect(game, &game == &free.back());
    if (games > 1) totals.insert(allWon - cashOf(drawn) - paidBefore);
}

// The total of the free games may be shown without the win of the paid spin, which may be added at the end or may have
// been paid already.
void SlotJudge::watchTotal(const Result& playing) {
    const auto before = [](const Result& game) { return game.sum - game.outcome.at("winamount").get<Money>(); };
    const Json& paidSpin = drawn.at("game");
    const Money all = before(playing);
    std::vector<Money> sums{all, all - bonusOf(paidSpin), all - before(results[1])};
    if (std::ssize(results) > games) sums.clear();  // respins of free games add to the total in between
    readouts.watchFree(paidSpin, playing.outcome, playing.gamesLeft, sums);
}

void SlotJudge::chose(const Json& reply, Money newTotal) {
    const Json& game = reply.at("game");
    gamesLeft += game.at("freespin").get<std::int64_t>() + 1;  // the free game that is being played counts, too
    for (const Json& outcome : game.at("freespindata")) expect(outcome, false);
    allWon = newTotal;
    readouts.pays(allWon);
    totals.insert(allWon - cashOf(drawn));
}

void SlotJudge::expect(Json outcome, bool last) {
    if (standin::machineOf(field.spec.id)->bonusInWin())
        outcome["winamount"] = outcome.at("winamount").get<Money>() - bonusOf(outcome);
    sum += outcome.at("winamount").get<Money>();
    results.insert(results.begin() + games++, {outcome, sum, --gamesLeft});
    sum += bonusOf(outcome);
    if (outcome.at("bonus") != "respin") gamesLeft += outcome.at("freespin").get<std::int64_t>();
    if (last) return;  // respins of the last free game are paid, but not shown
    for (const Json& respin : respinsOf(outcome))
        results.push_back({respin, sum += respin.at("winamount").get<Money>(), 0});
}

int SlotJudge::indexOfShown() {
    const Round& now = field.round;
    if (slot.phase() == Phase::drawing || slot.phase() == Phase::landing) return -1;
    // The result of the last free game stays on the reels.
    if (now.shown == &now.draw) return now.inFree ? 0 : now.played;
    for (int game = 0; game < std::ssize(now.draw.freeGames); ++game)
        if (now.shown == &now.draw.freeGames[std::size_t(game)]) return game + 1;
    if (std::ssize(results) == games) return -1;
    if (std::ranges::count(respins, now.shown) == 0) respins.push_back(now.shown);
    return int(games + (std::ranges::find(respins, now.shown) - respins.begin()));
}

void SlotJudge::watch() {
    must(!checks.fits || checks.fits(slot, drawn.at("game")), "its own stage shows another result than was drawn");
    watchOverlays();
    watchFever();
    if (const auto game = std::size_t(field.round.played); game > 0 && std::ptrdiff_t(game) < games) {
        Result& playing = results[game];
        playing.counted = playing.counted || childReads<FreeView>(slot, std::to_string(playing.gamesLeft));
        if (field.reels.turns()) watchTotal(playing);
        // A wild may cover its reel while the reel still turns.
        playing.wilds = playing.wilds || wildReelsFit(playing.outcome);
    }
    shown = indexOfShown();
    watchSigns();
    must(shown < std::ssize(results), "it plays more free games than were drawn");
    if (shown < 0) return readouts.watch(nullptr, 0);
    Result& result = results[std::size_t(shown)];
    readouts.watch(&result.outcome, shown + result.gamesLeft + result.outcome.at("freespin").get<std::int64_t>());
    if (!std::exchange(result.landed, true)) {
        judgeWindow(result.outcome);
        if (shown == 0) hearScatters();
    }
    result.framed = result.framed || (!result.outcome.at("paylinedata").empty() && framesFit(result));
    if (!result.outcome.at("paylinedata").empty()) watchFirstLine(result);
    if (shown == 0) readouts.hearWin(result.outcome, cashOf(drawn));
    const std::string_view win = field.bar.shownWin();
    result.amount = result.amount || win == written(result.outcome.at("winamount")) || win == written(result.sum);
    result.staged = result.staged || (field.round.bonusOwed && thingsOn(slot) > atRest);
    watchPicks(result);
    result.wilds = result.wilds || wildReelsFit(result.outcome);
    for (const std::string& name : picturesPicked(result.outcome))
        if (showsPicture(slot, assets.gameAssetsManager.texture(name))) result.pictures.insert(name);
    if (result.outcome.at("paylinedata").empty() && shown == 0 && results.size() == 1 &&
        result.outcome.at("bonus") == 0)
        must(field.frames.markedCells().empty(), "cells are framed that haven't won");
}

void SlotJudge::judgeWindow(const Json& outcome) const {
    const slots::Grid& grid = field.spec.grid;
    const auto window = field.reels.window();
    const Painting reels(field.reels), frames(field.frames);
    // A free game that wins nothing ends in the same tick in which the next one starts.
    const bool behindClips = field.spec.reel.spin && field.reels.turns();
    for (int column = 1; column <= grid.columns; ++column) {
        if (field.frames.covers(column)) continue;
        const std::string key = std::to_string(column);
        for (std::size_t row = 0; row < std::size_t(grid.rows); ++row) {
            const slots::Cell cell{column, int(row) + 1};
            const std::string code = grid.window == slots::WindowFormat::indexes
                                         ? standin::stripsIn(table.at("game"), outcome.at("reelset"))
                                               .at(key)
                                               .at(outcome.at("reelsdisplay").at(key).at(row).get<std::size_t>())
                                               .get<std::string>()
                                         : standin::codeIn(outcome, field.spec, cell);
            const std::string& seen = window[std::size_t(column - 1)][row];
            must(code == seen, "column " + key + " shows " + seen + " where " + code + " was drawn");
            must(!changed(outcome, cell, grid.columns) || frames.covers(field.reels.cell(cell)),
                 "a changed cell isn't shown");
            const Texture picture = assets.gameAssetsManager.texture(pictureOf(seen));
            must(behindClips || field.reels.hides(cell) || reels.covers(field.reels.cell(cell), picture),
                 "column " + key + " paints another picture than that of " + seen);
        }
    }
}

// The scatters must be counted aloud, column by column.
void SlotJudge::hearScatters() const {
    const slots::ReelSpec& reel = field.spec.reel;
    if (reel.scatterSound.find('#') == Name::npos || field.spec.grid.cells) return;
    const int columns = field.spec.grid.columns;
    for (int column = 1, found = 0; const auto& codes : field.reels.window()) {
        const int here = int(std::ranges::count(codes, field.spec.scatterCode)), number = std::min(found + 1, columns);
        const int from = column++ == columns ? reel.lastScatterFrom : reel.scatterFrom;
        must(here == 0 || number < from || visit.world.hears(numbered(reel.scatterSound, number)),
             "scatter " + std::to_string(number) + " isn't called");
        found += here;
    }
}

Name SlotJudge::pictureOf(std::string_view code) const {
    const Name own = checks.picture ? checks.picture(code, bet.level) : Name();
    return own.empty() ? symbolOf(code).picture : own;
}

const slots::Symbol& SlotJudge::symbolOf(std::string_view code) const {
    const auto found = std::ranges::find(field.spec.symbols, code, &slots::Symbol::code);
    must(found != field.spec.symbols.end(), "the record has no symbol " + std::string(code));
    return *found;
}

// A wild must cover each reel that the outcome marks as wild, and no other reel.
bool SlotJudge::wildReelsFit(const Json& outcome) const {
    if (checks.wilds) return checks.wilds(slot, outcome);
    const Json& flags = ::field(outcome, "bonusdata", "wild_reel");
    if (!flags.is_array()) return true;
    const Painting frames(field.frames);
    for (int column = 1; column <= std::ssize(flags); ++column) {
        const bool hidden = field.frames.covers(column) && frames.covers(field.reels.cell({column, 1}));
        if (hidden != (flags[std::size_t(column - 1)] == 1)) return false;
    }
    return true;
}

// The stage must show the sum of the picks. This is the bonus's amount or, if there is none, its number of free games.
// In a game with levels it is the jackpot. Symbols that were picked must be shown themselves.
void SlotJudge::watchPicks(Result& result) {
    const AssetManager& pack = assets.gameAssetsManager;
    const Money amount = has(field.spec, slots::Role::level) ? cashOf(drawn) : bonusOf(result.outcome);
    const Money won = amount > 0 ? amount : result.outcome.at("freespin").get<std::int64_t>();
    for (const auto& child : slot.children()) {
        if (!dynamic_cast<const RevealStage*>(child.get())) continue;
        if (picked && prizeShows(*child, result)) picked = nullptr, ++result.picks;
        watchTallies(*child, result);
        if (won == 0) continue;
        result.picked = true;
        const Json& list = ::field(result.outcome, "bonusdata", "display_pick");
        const auto showsSymbol = [&](const Json& pick) {
            return hasSymbol(field.spec, textOf(pick)) &&
                   showsPicture(*child, pack.texture(symbolOf(textOf(pick)).picture));
        };
        const auto addUp = [&] {
            if (checks.picks) return checks.picks(slot, *child, result.outcome);
            return (!list.empty() && std::all_of(list.begin(), list.end(), showsSymbol)) ||
                   (amount > 0 ? std::ranges::count(textsIn(*child), written(won)) > 0 : showsNumber(*child, won));
        };
        result.tallied = result.tallied || addUp();
    }
}

void SlotJudge::touched(const Node& cover) {
    must(!picked, "a prize isn't shown where the player picked");
    const Result& result = results[std::size_t(std::max(0, shown))];
    if (checks.prizesApart || !dynamic_cast<const RevealStage*>(cover.parent())) return;
    if (checks.prizeOf && checks.prizeOf(result.outcome, result.picks).empty()) return;
    picked = &cover;
    pickedAt = middleOf(cover);
}

// Whether a sign with the pick's prize stands nearer to its cover than to any other. Hints, which lie in a node at the
// corner, and the clip of an opening cover don't count.
bool SlotJudge::prizeShows(const Node& stage, const Result& result) const {
    if (checks.turned) return checks.turned(*picked, result.outcome, result.picks);
    const Json& list = ::field(result.outcome, "bonusdata", "display_pick");
    const std::string prize = checks.prizeOf ? checks.prizeOf(result.outcome, result.picks)
                              : list.is_array() && result.picks < list.size() ? textOf(list[result.picks])
                                                                              : "";
    const auto isCover = [](const auto& part) { return dynamic_cast<const PictureButton*>(part.get()); };
    return std::ranges::any_of(stage.children(), [&](const auto& sign) {
        if (isCover(sign) || sign->alpha() < 1 || sign->x() == 0 || sign->children().empty()) return false;
        if (dynamic_cast<const Clip*>(sign->children().front().get())) return false;
        if (!prize.empty() && !showsPick(*sign, prize, written(amountIn(prize)))) return false;
        const auto far = [at = middleOf(*sign)](Point from) { return std::hypot(at.x - from.x, at.y - from.y); };
        return std::ranges::all_of(stage.children(), [&](const auto& other) {
            return !isCover(other) || far(pickedAt) <= far(middleOf(*other));
        });
    });
}

// The figures beside the covers, and those on the panel at the end, must be the sum of what the player had at the start
// and all picks so far.
void SlotJudge::watchTallies(const Node& stage, const Result& result) {
    const Name kinds[] = {slots::winsTimes, slots::winsGames, slots::winsMoney};
    const auto kindOf = [](const std::string& prize) { return std::string_view(prize).substr(0, prize.rfind('_')); };
    std::vector<std::string> prizes;
    for (const Json& prize : listOf(::field(result.outcome, "bonusdata", "display_pick")))
        prizes.push_back(textOf(prize));
    if (prizes.empty() || std::ranges::any_of(prizes, [&](const std::string& prize) {
            return std::ranges::count(kinds, kindOf(prize)) == 0;
        }))
        return;
    const auto sumOf = [&](Name kind) {
        Money sum = 0;
        for (std::size_t pick = 0; pick < std::min(result.picks, prizes.size()); ++pick)
            if (kindOf(prizes[pick]) == kind) sum += amountIn(prizes[pick]);
        return sum;
    };
    const auto judge = [&](const Node& holder) {
        for (const auto& part : holder.children()) {
            const auto* text = dynamic_cast<const Text*>(part.get());
            if (!text || text->text().find_first_of("0123456789") == std::string::npos) continue;
            const Money seen = amountIn(text->text());
            if (result.picks == 0) tallies.insert(seen);
            const std::span fitting(kinds, text->text().starts_with('x') ? 1 : std::size(kinds));
            must(std::ranges::any_of(tallies,
                                     [&](Money from) {
                                         return std::ranges::any_of(
                                             fitting, [&](Name kind) { return seen == from + sumOf(kind); });
                                     }),
                 "after " + std::to_string(result.picks) + " picks their sum reads " + text->text());
        }
    };
    if (picked) return;  // the prize of the last pick isn't shown yet
    if (result.picks == 0) tallies.clear();
    judge(stage);
    for (const auto& panel : stage.children())
        if (std::ranges::any_of(panel->children(),
                                [](const auto& part) { return dynamic_cast<const PictureButton*>(part.get()); }))
            judge(*panel);
}

// Picks whose names are pictures of this game.
std::set<std::string> SlotJudge::picturesPicked(const Json& outcome) const {
    std::set<std::string> names;
    if (const Json& list = ::field(outcome, "bonusdata", "display_pick"); list.is_array())
        for (const Json& pick : list)
            if (std::ranges::count(field.spec.moreAssets, textOf(pick), &Asset::key) > 0) names.insert(textOf(pick));
    return names;
}

void SlotJudge::watchFirstLine(Result& result) const {
    const Json& win = result.outcome.at("paylinedata").at(0);
    const int line = win.value("paylinenumber", 0);
    const Money amount = win.at("paylineamt");
    const Name picture = field.spec.lines.picture;
    result.lined = result.lined || line <= 0 || picture.empty() ||
                   showsPicture(slot, assets.gameAssetsManager.texture(numbered(picture, line)));
    // When the win field adds up the lines, it begins with the amount of the first.
    const bool addedUp = field.spec.grid.cells && field.bar.shownWin() == written(amount);
    result.named = result.named || amount == 0 || addedUp ||
                   (childReads<PayLineBox>(slot, written(amount)) &&
                    (line <= 0 || childReads<PayLineBox>(slot, langText("lines") + " " + std::to_string(line))));
}

// Frames must lie on every won cell. Other cells may have a frame only if they are a wild that fills its column, a cell
// that was changed, a scatter in a free game, or a wild that the player can pick.
bool SlotJudge::framesFit(Result& result) const {
    std::set<slots::Cell> won;
    for (const Json& win : result.outcome.at("paylinedata"))
        for (const slots::Cell cell : standin::cellsIn(win, field.spec)) won.insert(cell);
    const auto framed = field.frames.markedCells();
    const auto window = field.reels.window();
    const Painting frames(field.frames);
    const bool plain = shown > 0 && field.round.shown->bonus.empty() && !field.spec.winFrame.inPlainFree;
    const auto seen = [&](slots::Cell cell) {
        const slots::Symbol& symbol = symbolOf(window[std::size_t(cell.column - 1)][std::size_t(cell.row - 1)]);
        const bool mayOnlyBlink = plain || symbol.showing == slots::blinks || symbol.code == slots::scatter;
        return mayOnlyBlink || frames.covers(field.reels.cell(cell));
    };
    std::ranges::copy_if(won, std::inserter(result.painted, result.painted.end()), seen);
    if (result.painted != won) return false;
    return std::ranges::includes(framed, won) && std::ranges::all_of(framed, [&](slots::Cell cell) {
               const bool freeScatter = shown > 0 && field.round.shown->at(cell) == field.spec.scatterCode;
               const bool toPick =
                   field.round.shown->at(cell) == slots::wild && !picturesPicked(result.outcome).empty();
               return won.contains(cell) || freeScatter || toPick ||
                      changed(result.outcome, cell, field.spec.grid.columns) ||
                      std::ranges::count(framed, cell.column, &slots::Cell::column) == field.spec.grid.rows;
           });
}

// After the first spin of a fever, the reels must stop at the windows that were drawn. Also notes when sums and awards
// are shown.
void SlotJudge::watchFever() {
    const std::string amount = written(bonusOf(drawn.at("game")));
    std::erase_if(sums, [this](Money sum) { return childReads<RunningLight>(slot, written(sum)); });
    awardSeen = awardSeen || childReads<RunningLight>(slot, amount) || childReads<TotalWin>(slot, amount) ||
                childReads<AwardSign>(slot, amount) || (storm() && field.bar.shownWin() == amount);
    const Round& now = field.round;
    if (fever.empty() || !now.showsFollowUp() || now.inFree || now.shown == spinOfFever) return;
    must(feverSpins < fever.size(), "it plays more fever spins than were drawn");
    spinOfFever = now.shown;
    const Json& drawnReels = fever[feverSpins++].at("reels");
    const auto window = field.reels.window();
    for (std::size_t column = 0; column < window.size(); ++column)
        must(drawnReels.at(std::to_string(column + 1)) == window[column], "a fever spin shows another window");
}

// An award's sign must show the symbol that the award is for, and no other.
void SlotJudge::judgeAward(const Node& sign) const {
    const Json& outcome = shown < 0 ? drawn.at("game") : results[std::size_t(shown)].outcome;
    const Json& wins = outcome.at("paylinedata");
    std::string awarded = textOf(::field(outcome, "bonusdata", "bonussymbol"));
    if (awarded.empty() && !wins.empty()) awarded = textOf(wins[0].at("paylinesymbol"));
    for (const slots::Symbol& other : field.spec.symbols)
        must(other.clip.empty() || other.clip == symbolOf(awarded).clip || !showsClip(sign, other.clip),
             "the award's sign shows " + std::string(other.code) + " instead of " + awarded);
}

void SlotJudge::watchOverlays() {
    jackpotCheck.tick(visit.world);
    for (const auto& child : slot.children())
        if (dynamic_cast<const AwardSign*>(child.get())) judgeAward(*child);
    for (const auto& child : slot.children())
        if (!jackpot && dynamic_cast<const jackpotAnimation*>(child.get())) {
            jackpot = true;
            must(textsIn(*child) == std::vector{written(cashOf(drawn))}, "another jackpot is shown than was won");
        }
    const slots::TotalWinSpec& box = field.spec.total;
    const bool inBar = box.frame.key.empty() || (box.onlyWithBonus && drawn.at("game").at("bonus") == 0);
    std::erase_if(totals, [&](Money total) {
        return (inBar ? childReads<FreeView> : childReads<TotalWin>)(slot, written(total));
    });
    // With respins, the panel shows the sum of the spin and its respins.
    const bool showsGame = box.game.at.width > 0 && !drawn.at("game").contains("respindata");
    for (const auto& child : slot.children()) {
        if (showsGame && dynamic_cast<const TotalWin*>(child.get()))
            must(textAt(*child, box.game.at) == written(drawn.at("game").at("winamount")),
                 "the spin that won the free games is shown with another win");
        const Json& ofGames = ::field(drawn, "game", "freespintotalamount");
        if (showsGame && box.feature.at.width > 0 && drawn.at("game").at("bonus") == 0 &&
            dynamic_cast<const TotalWin*>(child.get()))
            must(textAt(*child, box.feature.at) == written(numberOf(ofGames)),
                 "the free games are shown with another win");
        if (prize || !dynamic_cast<const jackpotprizeAnimation*>(child.get())) continue;
        prize = true;
        const int item = drawn.at("jackpot").at("amount").get<int>() - ItemAwardSkin::firstPrize;
        must(item >= 0 && item < std::ssize(itemAward.prizes) &&
                 showsPicture(*child, texture(itemAward.prizes[item].picture)) &&
                 showsPicture(*child, texture(itemAward.prizes[item].caption)),
             "another item is shown than was won");
    }
}

// Free games that are won during free games must be announced in other words. Coins may rain only for a win of many
// times the bet.
void SlotJudge::watchSigns() {
    constexpr int many = 5;
    const Name first = field.spec.free.banner.key, more = field.spec.free.more.key;
    const auto shows = [&](Name sign) {
        return !sign.empty() && first != more && showsPicture(slot, assets.gameAssetsManager.texture(sign));
    };
    must(!shows(field.round.inFree ? first : more), "free games are announced in the wrong words");
    const Node* before = std::exchange(rain, rainOn(slot));
    const Money won = drawn.at("game").at("winamount");
    must(shown != 0 || field.round.inFree || !rain || rain == before || won >= many * bet.total,
         "coins rain for a win of " + written(won));
}

void SlotJudge::verdict() const {
    for (const Result& result : results) {
        const std::string which = &result == &results.front() ? "the paid spin"
                                                              : (isGame(result) ? "free game " : "respin ") +
                                                                    std::to_string(&result - results.data());
        must(result.landed, which + " isn't shown");
        const bool prizeAlone = prize && checks.prizeAlone && &result == &results.front();
        const bool won = !prizeAlone && !result.outcome.at("paylinedata").empty();
        must(result.framed || !won, "the frames of " + which + " aren't its won cells");
        must(result.lined || !won, "the first line of " + which + " isn't drawn");
        // A game may skip showing its lines one by one before its free games, and the player's choice may cut this
        // short.
        const bool passed = (&result != &results.front() || results.size() == 1) && slot.phase() != Phase::choosing;
        must(result.named || !won || !passed, "the first line of " + which + " isn't named with its amount");
        must(result.counted || &result == &results.front() || !isGame(result),
             "the games left in " + which + " are miscounted");
        must(result.wilds, "the wild reels of " + which + " aren't those that were drawn");
        must(result.amount, "the win of " + which + " isn't written");
        must(result.staged || !opensStage(result.outcome) ||
                 std::ranges::count(field.spec.steps, slots::Step::bonus) == 0,
             "the bonus of " + which + " doesn't open");
        must(result.pictures == picturesPicked(result.outcome), "a prize of " + which + " isn't shown");
        must(result.tallied || !result.picked, "the picks of " + which + " don't add up to what was won");
    }
    must(jackpot == (cashOf(drawn) > 0), "the jackpot isn't shown as it was drawn");
    must(prize == (drawn.at("jackpot").at("awards") == standin::itemAwardKind),
         "the prize isn't shown as it was drawn");
    must(totals.empty(), "the total isn't shown");
    must(!picked, "the last prize isn't shown where the player picked");
    const Json& bonus = drawn.at("game").at("bonus");
    must(awardSeen || (bonus != slots::allSameBonus && bonus != slots::lightBonus && !storm()),
         "the award's amount isn't shown");
    must(feverSpins == fever.size(), "a fever spin isn't played");
    must(sums.empty(), "a running light isn't added up");
}
