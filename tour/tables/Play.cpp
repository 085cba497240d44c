/*
 * Watches betting rounds on the screen and throws as soon as the picture, the sounds or the
 * balance differ from the server's reply. Playing a listed round places its bets, checks the table
 * before the draw, and hands over to `spectate`, which keeps a copy of the reply and lets a
 * Spectator look at the table until betting reopens. While it looks, the Spectator mostly collects
 * texts, marks and chip movements by area; `judge` compares them with the reply once the round is
 * over. What is visible only for a moment must therefore be noted during the round, since the
 * table is already cleared when the judging starts.
 */
#include "tour/tables/Play.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/casino/WinSign.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "engine/text/Text.h"
#include "records/skins/awards.h"
#include "tour/countChecks.h"
#include "tour/reading.h"

#include <cmath>
#include <set>
#include <sstream>
#include <stdexcept>

namespace {

using OnMoment = std::function<void(std::string_view)>;

// Checks with a yes or no answer use this too, by passing a pair of words such as "heard" and
// "none", so that they fail with the same kind of message.
void mustShow(const std::string& what, const std::string& shown, const std::string& drawn) {
    if (shown != drawn) throw std::runtime_error(what + ": \"" + shown + "\" instead of \"" + drawn + "\"");
}

Money worthOf(const TablePlayer& player, const tables::Chips& chips) {
    return worthOf(*player.layer(tables::Layer::tray).children().front(), chips);
}

// This is 0.45 seconds in ticks. The multiplication comes first, because 9 / 20 alone would be 0
// in whole numbers.
constexpr int pulseTicks = 9 * ticksPerSecond / 20;  // until a blinking light is at its brightest

// Watches a round from the draw until the player can bet again.
class Spectator {
public:
    // `balance` is the player's balance after the stakes were taken.
    Spectator(TablePlayer& player, const TablePlay& play, Money balance, const OnMoment& onMoment)
        : player(player), play(play), balance(balance), onMoment(onMoment), areas(player.areas()), bar(player.bar()) {
        // Sounds from before the round must not count as its calls. `spectate` builds the
        // Spectator before it closes the bets, so sounds made by the closing itself are kept.
        player.world.heard.clear();
    }

    // Runs once per tick, and the order matters. The stage is read only until the first mark
    // appears. `lookAt` may set that mark, and the totals are then read once in the same tick,
    // before `ticksMarked` leaves 0.
    void look() {
        if (play.meanwhile) play.meanwhile(player);
        if (marked.empty()) lookAtStage();
        if (winShown.empty()) lookAtBalance();
        for (const tables::BetArea* area : areas.all()) lookAt(*area);
        if (!marked.empty() && ticksMarked == 0) lookAtTotals();
        if (!marked.empty()) ++ticksMarked;
        // The exchange stands last, so `pictured` is set only in a tick that is late enough and
        // lit. The moment is thus reported once, and is put off while a light is dark.
        if (ticksMarked >= pulseTicks && !blinkedOut() && !std::exchange(pictured, true)) report("marked");
        if (ticksMarked == 3 * ticksPerSecond / 2 && play.marks) onCloth = play.marks(player);
        // With a clock, the history is read two seconds after the first mark and kept for `judge`.
        // Without one, `judge` reads it itself when betting is open again.
        if (ticksMarked == 2 * ticksPerSecond && player.spec.clock) history = play.latestInHistory(player);
        // The count can't leave 0 while a light is dark, so "paid" is reported in a lit tick. Once
        // it has begun, blinking no longer stops it.
        if (!paid.empty() && !(ticksPaid == 0 && blinkedOut()) && ++ticksPaid == 1) report("paid");
        if (!theirWins.empty() && ++ticksTheyWon == 2 * ticksPerSecond) report("others paid");
        // Keeps the first text that differs from a written zero. From then on the balance is no
        // longer held to its old value, and the counting is watched instead, beginning in this
        // same tick.
        if (const std::string won = bar.winField().text(); winShown.empty() && won != written(0)) winShown = won;
        if (!winShown.empty()) lookAtCount();
        // Overwritten in every tick while the sign is there, so the last amount it showed is the
        // one that `judge` compares.
        if (const auto* sign = player.world.find<tables::WinSign>()) proclaimed = spaced(textsIn(*sign));
    }

    // `back` is the amount that the ledger has paid back.
    void judge(const Json& reply, Money back) const {
        // Expects that betting has just reopened. `judgePrize` must stay last, because it closes
        // the item's overlay, and `judgeFestivities` still has to find that overlay to know
        // whether a sign is due.
        const Json& game = reply.at("game");
        mustShow("the result", onStage, play.result(game));
        // Texts that stood still for a while may be incomplete, but they must not contain a word
        // that the result lacks.
        for (const std::string& seen : steadyTexts) mustBePart(seen, play.result(game));
        if (play.marks) mustShow("the mark on the cloth", onCloth, play.result(game));
        judgeCalls(game);
        mustShow("the history", player.spec.clock ? history : play.latestInHistory(player),
                 (play.remembered ? play.remembered : play.result)(game));
        const Json winners = play.winners(game);
        const tables::Bets pays = play.pays(game);
        for (const tables::AreaRow& row : player.spec.areas)
            for (const std::string& id : row.ids) {
                const bool wins = std::ranges::count(winners, Json(id)) > 0;
                const Money comes = pays.contains(id) ? pays.at(id) : 0;
                // An area without an entry reads as "", so a mark or a win on an area that should
                // have none fails just as a missing one does.
                mustShow("the mark of " + id, entry(marked, id), markOf(row, wins));
                mustShow("the win on " + id, entry(paid, id), comes > 0 ? written(comes) : "");
            }
        Money staked = 0;
        for (const auto& [id, stake] : game.at("betstakes").items()) staked += stake.get<Money>();
        // `total` and the values in `lying` are courses, not single readings. A total that changed
        // before the marks would read like "500|0" and fail even if one of its values was right.
        if (!player.spec.clock) mustShow("the total bet while the round runs", total, written(staked));
        for (const auto& [id, chips] : lying)
            if (!player.spec.clock)
                mustShow("the chips on " + id + " while the round runs", chips,
                         std::to_string(numberOf(field(game, "betstakes", id))));
        // `pays` also names areas that only get their stake back, with a win of 0. Their chips
        // must go to the player too, although no win is shown on them.
        for (const auto& [id, stake] : game.at("betstakes").items())
            mustShow("the way of the chips on " + id, entry(chipPaths, id),
                     pays.contains(id) ? "to the player" : "off the table");
        // `winShown` stays empty if the field never left zero, which is why a round that pays
        // nothing back is compared with "" and not with a written zero.
        mustShow("the win field", winShown, back > 0 ? written(back) : "");
        mustShow("the balance", std::to_string(player.shown()), std::to_string(player.balance()));
        judgeFestivities(pays, staked, back);
        judgeNextRound();
        mustShow("the call for bets", player.spec.clock || player.world.hears(player.spec.betSound) ? "heard" : "none",
                 "heard");
        if (player.spec.clock) judgeOthers(game);
        judgePrize(reply.at("jackpot"), back > 0);
    }

private:
    using ByArea = std::map<std::string, std::string>;
    static std::string entry(const ByArea& all, const std::string& id) { return all.contains(id) ? all.at(id) : ""; }

    // Notes each change of a text, so that a text that is right only at the end is noticed.
    static void add(std::string& course, const std::string& now) {
        // Without a '|', `rfind` gives npos, and adding 1 wraps to 0, so the whole course is
        // compared. "dark" followed by "light" gives "dark|light", and another "light" adds
        // nothing. An empty text at the very start isn't noted.
        if (course.substr(course.rfind('|') + 1) != now) course += (course.empty() ? "" : "|") + now;
    }

    void report(std::string_view what) const {
        if (onMoment) onMoment(what);
    }

    std::string written(Money amount) const { return player.world.written(amount); }

    // The balance may hold a win only once the win is shown.
    void lookAtBalance() {
        constexpr int settled = 30;  // ticks after the bets close, when chips may still be given back
        // The ticks are counted only while betting is closed, since the left side is tested first.
        // Nothing is compared until the 30th such tick.
        if (player.betting() || ++ticksClosed < settled) return;
        if (marked.empty()) add(total, bar.totalField().text());
        mustShow("the balance before the win", std::to_string(player.shown()), std::to_string(balance));
    }

    void lookAtStage() {
        const std::string now = play.onStage(player);
        // Counts for how many ticks the same text has stood. A new text starts again at 0, as does
        // an empty stage, so a text that changes quickly reaches neither limit below.
        ticksShown = !now.empty() && now == onStage ? ticksShown + 1 : 0;
        if (!now.empty()) onStage = now;
        if (ticksShown == ticksPerSecond / 4) report("revealed");
        if (ticksShown == ticksPerSecond / 3) steadyTexts.insert(now);
        if (now.empty()) steadyTexts.clear();  // the texts seen until now belonged to the previous round
        // Counts only ticks in which the bets are closed and the clock shows 4. The moment is
        // reported at the 30th of them, and not again, as the count goes on past 30.
        if (player.spec.clock && !player.betting() && player.secondsLeft() == 4 && ++ticksSqueezed == 30)
            report("squeeze");
    }

    void lookAtCount() {
        // The checker gets three numbers per tick: the balance in the header, the amount in the
        // win field and the ledger's balance, towards which the count should run.
        count.tick(player.shown(), amountIn(bar.winField().text()), player.balance());
        rained = rained || coinsRain(player.world);
    }

    // Whether a blinking light is dark at this moment. Pictures are taken only while it is lit.
    bool blinkedOut() const {
        // One dark light is enough to make the moment unfit for a picture. Areas without a light
        // don't matter, so a table where nothing is lit never holds a report back.
        return std::ranges::any_of(areas.all(), [](const tables::BetArea* area) {
            return area->lightPanel() && !area->lightPanel()->visible();
        });
    }

    // Cards are opened one by one, so the screen may show only a part of the result.
    static void mustBePart(const std::string& seen, const std::string& result) {
        // The spaces around both texts make whole words match: "1" isn't found in "10 12", but
        // "10" is. The order of the words isn't compared.
        std::istringstream words(seen);
        for (std::string word; words >> word;)
            if ((" " + result + " ").find(" " + word + " ") == std::string::npos)
                mustShow("the stage on the way to the result", seen, result);
    }

    void lookAt(const tables::BetArea& area) {
        // Only the time between the close of the bets and the first mark counts, because the
        // settlement moves the chips afterwards. Scattered chips are left out, as in the other
        // checks of what lies on an area.
        if (marked.empty() && !player.betting() && !area.scattered())
            add(lying[area.id], std::to_string(worthOf(player, area.bet)));
        // Goes by whether the panels exist, not by whether they are visible. A light that blinks
        // therefore adds nothing to the course, while a dark panel that gives way to a light one
        // does.
        const std::string mark = std::string(area.darkPanel() ? "dark" : "") + (area.lightPanel() ? "light" : "");
        if (!mark.empty()) add(marked[area.id], mark);
        for (const Node* panel : {area.darkPanel(), area.lightPanel()})
            if (panel && !area.bounds(player.world.stage.root()).contains(middleOf(*panel)))
                mustShow("the mark of " + area.id, "beside it", "on it");
        // The amount is read only while it is visible and the won chips lie there; of several
        // texts, the last one counts.
        if (area.winAmount() && area.winAmount()->visible() && !area.winChips()->empty())
            add(paid[area.id], player.textsIn(*area.winAmount()).back());
        const auto* won = area.winChips();
        // The exchange is reached only when chips have come, so their place is tested just once,
        // in their first tick. Later they may lie anywhere, since they move on to the player.
        if (won && !won->empty() && !std::exchange(comes[area.id], true) && won->y() > won->anchor.y)
            mustShow("the win on " + area.id, "from the player", "from the bank");
        follow(area.bet, area.id, chipPaths);
        if (!area.othersChips()) return;
        // Overwritten until the first mark, because the others' chips may still grow. What counts
        // is the last worth before the settlement.
        if (marked.empty()) theirs[area.id] = written(worthOf(player, *area.othersChips()));
        follow(*area.othersChips(), area.id, theirChipPaths);
        // `emplace` keeps the first worth that was seen, so later changes of the pile don't
        // replace it.
        if (const auto* theirs = area.othersWinChips(); theirs && theirs->amount() > 0)
            theirWins.emplace(area.id, written(worthOf(player, *theirs)));
    }

    // Reads the totals that some tables show beside their areas.
    void lookAtTotals() {
        for (const tables::AreaRow& row : player.spec.areas)
            for (const auto& [slot, seen] : {std::pair{row.totals.own, &ownTotals},
                                             {row.totals.confirmed, &ownTotals},
                                             {row.totals.others, &theirTotals}}) {
                // A width of 0 means that the row has no such total. Where both the own and the
                // confirmed total exist, they share one entry, and the confirmed one, read later,
                // stays.
                if (slot.width == 0) continue;
                const Node* text = player.world.find([](Node& node) { return dynamic_cast<const Text*>(&node); },
                                                     within({slot.x, slot.y, slot.width, slot.height}));
                (*seen)[row.ids.front()] = text ? dynamic_cast<const Text&>(*text).text() : "none";
            }
    }

    // A row's total is stored under its first area, and that area's stake is what it must equal.
    // For a stake of 0 the text must be empty, not a written zero.
    void judgeTotals(const Json& game) const {
        for (const auto& [totals, stakes] : {std::pair{&ownTotals, "betstakes"}, {&theirTotals, "betother"}})
            for (const auto& [id, shown] : *totals) {
                const Money stake = numberOf(field(game, stakes, id));
                mustShow("the total on " + id, shown, stake > 0 ? written(stake) : "");
            }
    }

    static void follow(const tables::Chips& chips, const std::string& id, ByArea& seen) {
        if (chips.empty()) return;
        // Chips count as arrived within 20 units of a place. Each tick may overwrite the entry, so
        // the last place they came near is the one that is judged.
        const auto near = [&](Spot to) { return std::hypot(chips.x() - to.x, chips.y() - to.y) < 20; };
        if (near(chips.style.offTable)) seen[id] = "off the table";
        if (near(chips.style.winBox)) seen[id] = "to the player";
        if (near(chips.style.othersSeat)) seen[id] = "to the others";
    }

    void judgeCalls(const Json& game) const {
        if (!play.calls) return;
        const auto calls = play.calls(game);
        // A sound listed twice must be heard at least twice: heard once, 1 >= 2 fails and the call
        // counts as missing. Additional sounds and a different order are accepted.
        for (const std::string& call : calls)
            mustShow("the call of \"" + onStage + "\"",
                     std::ranges::count(player.world.heard, call) >= std::ranges::count(calls, call) ? call : "none",
                     call);
    }

    // A win must be heard. If it pays back many times the stakes, a sign must show the amount, and coins must rain.
    void judgeFestivities(const tables::Bets& pays, Money staked, Money back) const {
        const bool wins = std::ranges::any_of(pays, [](const auto& pay) { return pay.second > 0; });
        // If stakes come back without any win, neither branch of the condition holds, and the
        // sound may be heard or not.
        for (const tables::Step& step : player.spec.settlement)
            if (step.act == tables::StepAct::sound && (wins || back == 0))
                mustShow("the sound of a win", player.world.hears(step.sound) ? "heard" : "none",
                         wins ? "heard" : "none");
        // `back` includes returned stakes. For 500 staked, 3000 or more demands rain, less than
        // 2500 forbids it, and anything from 2500 to 2999 is left unjudged. With nothing staked,
        // neither rain nor sign may appear.
        const bool many = staked > 0 && back >= 6 * staked;
        if (!many && back >= 5 * staked && staked > 0) return;
        mustShow("the rain of coins", rained ? "seen" : "none", many ? "seen" : "none");
        // While an item is shown, no sign is expected. Otherwise the sign must name the sum of the
        // wins, which is less than `back` when stakes are returned with them.
        const bool alone = !player.world.find<jackpotprizeAnimation>();
        mustShow("the sign of a great win", proclaimed, many && alone ? written(tables::sumOf(pays)) : "");
    }

    // When the next round begins, nothing of this round may be left on the table.
    void judgeNextRound() const {
        mustShow("the win field of the next round", bar.winField().text(), written(0));
        mustShow("the total bet of the next round", bar.totalField().text(), written(0));
        mustShow("the count", assets.soundManager.isSfxPlaying("moneyLoop") ? "heard" : "silent", "silent");
        mustShow("the stage of the next round", play.onStage(player), "");
        for (const tables::BetArea* area : areas.all()) {
            const bool won = area->winAmount() && area->winAmount()->visible();
            mustShow("the next round on " + area->id,
                     !area->bet.empty()                        ? "old chips"
                     : area->darkPanel() || area->lightPanel() ? "an old mark"
                     : won                                     ? "an old win"
                                                               : "",
                     "");
        }
    }

    // Judges the stakes and wins of the other players. The reply has them in the same form as the player's own.
    void judgeOthers(Json game) const {
        // Must come first, because the lines below overwrite `betstakes` with the others' stakes.
        // The reply is taken by value for the same reason.
        judgeTotals(game);
        const Json share = game["result"]["winother"];
        game["betstakes"] = game["betother"];
        // Puts the others' results over the player's, so that `play.pays` can be used unchanged.
        // Some replies nest them under "result"; where that is missing, `share` itself is used.
        game["result"].update(share.value("result", share));
        const tables::Bets pays = play.pays(game);
        for (const auto& [id, stake] : game["betstakes"].items()) {
            mustShow("the others' stake on " + id, entry(theirs, id), written(stake));
            mustShow("the way of their chips on " + id, entry(theirChipPaths, id),
                     pays.contains(id) ? "to the others" : "off the table");
            // On a tie, a stake that isn't in `pays` still yields half: 2000 must show 1000 as a
            // win, although the chips themselves go off the table.
            const bool halved = !pays.contains(id) && game["result"].value("windragontiger", "") == "tie";
            const Money comes = halved ? stake.get<Money>() / 2 : tables::amountOn(pays, id);
            mustShow("their win on " + id, entry(theirWins, id), comes > 0 ? written(comes) : "");
        }
    }

    // Builds the same words as `lookAt`, so both panels together read "darklight". A winning area
    // loses its dark panel only if the table's mark uncovers it; without dark art there is none to
    // expect.
    std::string markOf(const tables::AreaRow& row, bool wins) const {
        const bool dark = !row.dark.art.key.empty() && !(wins && player.spec.winMark.uncovers);
        const bool light = wins && (row.style.lights || !row.light.art.key.empty());
        return std::string(dark ? "dark" : "") + (light ? "light" : "");
    }

    void judgePrize(const Json& jackpot, bool paidOut) const {
        auto* prize = player.world.find<jackpotprizeAnimation>();
        // An item is due only if the round paid something back and the reply also grants an award.
        // An item without both is as wrong as a missing one.
        mustShow("an item", prize ? "yes" : "no", paidOut && jackpot.at("awards") != 0 ? "yes" : "no");
        if (!prize) return;
        // The reply numbers the items from `firstPrize`, so an amount equal to it means index 0 of
        // the prizes.
        const int item = jackpot.at("amount").get<int>() - ItemAwardSkin::firstPrize;
        mustShow("the item won", player.find(*prize, itemAward.prizes[item].picture) ? "yes" : "no", "yes");
        report("prize");
        player.close(*prize);
    }

    // The references are held, not copied. The caller's objects and the table's areas and bar must
    // outlive the Spectator, so the table must not be left while a round is watched.
    TablePlayer& player;
    const TablePlay& play;
    const Money balance;
    const OnMoment& onMoment;
    const tables::BetAreas& areas;
    const tables::BottomBar& bar;
    std::string onStage, winShown, history;
    std::string total, onCloth;
    std::set<std::string> steadyTexts;  // texts that have stood on the stage for a while
    WinCountCheck count;
    bool rained = false, pictured = false;
    std::string proclaimed;  // the amount on the sign of a great win
    ByArea lying, ownTotals, theirTotals;
    std::map<std::string, bool> comes;  // whether a win has come, by area
    ByArea marked, paid, chipPaths, theirs, theirChipPaths, theirWins;
    // These also serve as states: `ticksMarked` and `ticksPaid` are 0 until the marks or the wins
    // have appeared.
    int ticksClosed = 0, ticksShown = 0, ticksMarked = 0, ticksPaid = 0, ticksTheyWon = 0, ticksSqueezed = 0;
};

// Watches a round from the close of the bets until the player can bet again. `start` closes the bets, and `balance` is
// the player's balance after the stakes were taken.
void spectate(TablePlayer& player, const TablePlay& play, standin::Script result, const Fn& start, Money balance,
              const OnMoment& onMoment) {
    const auto reply = std::make_shared<Json>();  // shared, since the script may still run after a round has failed
    // Must be set before the server gets the script. It keeps the reply for `judge` and leaves
    // what is sent as it is.
    result.edit = [reply](Json& sent) { *reply = sent; };
    player.world.server.follow(result);
    Spectator spectator(player, play, balance, onMoment);
    start();
    const auto over = [&] {
        // Looks before it asks whether betting is open, so the last tick of the round is watched
        // as well.
        spectator.look();
        return player.betting();
    };
    if (!player.world.runUntil(over, 90)) throw std::runtime_error("the round never ends");
    if (!reply->contains("game")) throw std::runtime_error("the draw is answered with " + reply->dump());
    // The stakes are already missing from `balance`, so the difference is all that came back,
    // returned stakes included.
    spectator.judge(*reply, player.balance() - balance);
}

}  // namespace

TablePlay playOf(const tables::TableSpec& spec) {
    // Picks the overload for the wheel, card or dice family by the type that `spec.show` holds.
    return std::visit([&](const auto& family) { return playOf(spec, family); }, spec.show);
}

void judgeHistory(const TablePlayer& player, const TablePlay& play) {
    const Json game =
        player.world.server.lastReply(player.spec.clock ? player.actionName("init") : player.spec.init).at("game");
    // If the reply has an "initial" part, the past result is read from there; otherwise `game`
    // itself holds it.
    const Json past = game.value("initial", game);
    mustShow("the history at first", play.latestInHistory(player),
             (play.remembered ? play.remembered : play.result)(past));
}

void playRound(TablePlayer& player, const TablePlay& play, const std::string& outcome, const OnMoment& onMoment) {
    if (!player.spec.clock) {
        const standin::Script draw{.action = std::string(player.spec.draw), .outcome = outcome};
        // The header's balance serves as the one after the stakes, because it falls with every
        // chip that is placed. It is read here, before `start` draws.
        return spectate(
            player, play, draw, [&] { player.draw(); }, player.shown(), onMoment);
    }
    // With a clock, the outcome is fixed when the bets are sent, not when the result is asked for.
    // After the confirmation the ledger must have taken the stakes, so header and ledger have to
    // agree.
    player.world.server.follow({.action = player.actionName("placebet"), .outcome = outcome});
    player.draw();
    mustShow("the balance after CONFIRM", std::to_string(player.shown()), std::to_string(player.balance()));
    watchRound(player, play, player.balance(), onMoment);
}

void watchRound(TablePlayer& player, const TablePlay& play, Money balance, const OnMoment& onMoment) {
    // Nobody closes the bets at a shared table, so starting the round means waiting until its
    // clock does.
    const auto close = [&] { player.world.runUntil([&] { return !player.betting(); }, 60); };
    spectate(player, play, {.action = player.actionName("result")}, close, balance, onMoment);
    if (!player.awaitBets()) throw std::runtime_error("the next round doesn't begin");
}

// The handler covers the whole function and puts the round's name before the message. Exceptions
// that aren't runtime errors pass through unchanged.
void playRound(TablePlayer& player, const TablePlay& play, const TableRound& round, const OnMoment& onMoment) try {
    // Read before `round.before` runs, so whatever that does to the ledger counts in the gain.
    const Money before = player.balance();
    if (round.before) round.before(player);
    Money staked = 0;
    for (const auto& [area, chips] : round.bets) {
        player.place(area, chips);
        staked += chips * 500;
        const std::string stake = player.world.written(chips * 500);
        if (player.spec.chipStyle.showsStake &&
            !player.world.sees(stake, near(player.areas().find(area)->bet, {90, 90})))
            mustShow("the stake on " + area, "another", stake);
    }
    mustShow("the balance while betting", std::to_string(player.shown()), std::to_string(before - staked));
    mustShow("the total bet", player.bar().totalField().text(), player.world.written(staked));
    const auto& buttons = player.spec.bar.buttons;
    if (const auto commit = std::ranges::find(buttons, tables::ButtonAct::commit, &tables::TableButton::act);
        commit != buttons.end() && commit->on)
        mustShow("the button that draws", player.lit(tables::ButtonAct::commit) ? "lit" : "dark",
                 staked > 0 ? "lit" : "dark");
    for (const auto& [key, amount] :
         {std::pair{"totalbets", &player.bar().totalField()}, {"win", &player.bar().winField()}})
        if (!player.spec.bar.total.caption.empty() && !player.world.sees(langTranslate(key), near(*amount, {60, 40})))
            mustShow("the name of an amount", "another", langTranslate(key));
    for (const tables::BetArea* area : player.areas().all()) {
        // Finds only the first bet on an area, so a round should list each area once. Areas
        // without a bet are checked too and must hold 0.
        const auto bet = std::ranges::find(round.bets, area->id, &TableRound::Bet::area);
        const Money stake = bet == round.bets.end() ? 0 : bet->chips * 500;
        if (!area->scattered())
            mustShow("the chips on " + area->id, std::to_string(worthOf(player, area->bet)), std::to_string(stake));
    }
    if (onMoment) onMoment("bets");
    playRound(player, play, round.outcome, onMoment);
    // The gain is net of the stakes: 500 staked with 1500 paid back is 1000, and a lost 500 is
    // -500.
    mustShow("the gain", std::to_string(player.balance() - before), std::to_string(round.gain));
} catch (const std::runtime_error& fault) { throw std::runtime_error(round.name + ": " + fault.what()); }
