/*
 * Plays rounds on a betting board and compares what the screen shows with the server's JSON
 * replies; a mismatch ends in a `must` with its own message. A round takes two calls: watchRound
 * fixes the outcome, runs the show under a ShowWatcher and judges the result panel, then
 * watchPayout follows the count of the win with the reply that watchRound has returned. The order
 * matters, because the result is judged while the header still lacks the win.
 */
#include "tour/boards/BoardPlay.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/board/lights/LampRing.h"
#include "client/widget/board/lights/ResultPlate.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/prizeEffects.h"
#include "engine/text/Text.h"
#include "records/boards/chipEdge.h"
#include "tour/countChecks.h"
#include "tour/reading.h"

#include <algorithm>
#include <set>

// Searches depth first and tests a node before its children. An invisible node ends the search of
// its whole branch, even if a matching picture lies below it.
static const Node* shownOf(const Node& in, const std::vector<Texture>& pictures) {
    if (!in.visible()) return nullptr;
    if (const auto* image = dynamic_cast<const Image*>(&in);
        image && std::ranges::count(pictures, image->texture()) > 0)
        return image;
    for (const auto& child : in.children())
        if (const Node* found = shownOf(*child, pictures)) return found;
    return nullptr;
}

const Node* shown(const Node& in, const std::string& key) {
    const AssetManager& pack = assets.gameAssetsManager;
    // A key that names a single texture becomes a list of one; otherwise any frame of the clip
    // counts as a match.
    return shownOf(in, pack.has(key) ? std::vector{pack.texture(key)} : pack.frames(key));
}

namespace {

std::vector<std::string> textsOn(const boards::Board& board, Text* boards::BetBox::*which) {
    std::vector<std::string> texts;
    for (const boards::BetBox* box : board.boxes()) texts.push_back((box->*which)->text());
    return texts;
}

Money amountIn(const Json& reply, const char* key) { return numberOf(field(reply, "game", "result", key)); }

// Joins the given parts of `holder` in one object, and leaves out those that are missing. Races and running lights have
// different names for the figures of their boxes.
Json joined(const Json& holder, std::initializer_list<const char*> parts) {
    // Without any of the parts the result is an empty object, which judgeBoxes takes to mean that
    // there are no odds to compare. If two parts hold the same key, the later one wins.
    Json all = Json::object();
    for (const char* part : parts)
        if (const Json& some = field(holder, part); some.is_object()) all.update(some);
    return all;
}

}  // namespace

Json stakesIn(const Json& round) {
    const Json& placed = round.at("betstakes");
    // Stakes lie either in two groups or directly under "betstakes" by box id; the presence of
    // "lightbets" decides which form is read.
    return placed.contains("lightbets") ? joined(placed, {"lightbets", "otherbets"}) : placed;
}

void judgeRing(const BoardPlayer& player, const Node& mark, bool backed) {
    must(player.world.shows(boards::chipEdge.key, near(mark, {5, 5})) == backed,
         backed ? "no ring lies around what he has bet on" : "a ring lies around what he hasn't bet on");
}

namespace {

// Each box must show its own odds, its stake, and what the other players have won on it.
void judgeBoxes(const BoardPlayer& player, const Json& round) {
    const Json odds = joined(round, {"lightodds", "otherodds", "racerodds"});
    const Json stakes = stakesIn(round);
    const Json theirs = joined(field(round, "result", "winother", "winstakes"), {"light", "other"});
    for (const boards::BetBox* one : player.game().lastResult->boxes()) {
        const std::string& id = one->box.id;
        const Money stake = numberOf(field(stakes, id));
        // dump() writes the number as JSON, so odds of 2.5 must read "x2.5". A round without odds
        // skips this check, but otherwise every box needs an entry, since at() fails on a missing
        // id.
        must(odds.empty() || one->odds->text() == "x" + odds.at(id).dump(),
             "box " + id + " shows other odds than it was played at");
        // A box without a stake must have an empty label, not a written zero.
        must(one->stake->text() == (stake > 0 ? player.world.written(stake) : ""),
             "box " + id + " shows another stake than was placed");
        const Money won = numberOf(field(theirs, id));
        must(one->others->text() == (won > 0 ? player.world.written(won) : ""),
             "box " + id + " shows another win of the other players");
        for (const Text* text : {one->odds, one->stake})
            must(near(*one, {one->box.at.width / 2, one->box.at.height / 2})(*text),
                 "box " + id + " has its texts in the wrong place");
    }
}

// The boxes that have won in a past round. For a race these are the boxes that were paid.
std::vector<std::string> winnersOf(const boards::RaceSpec* race, const Json& past) {
    // A running light's entry lists the winning boxes itself. A race's entry gives placings, from
    // which the spec works out the paid boxes by the kind of win, the first two places and
    // "winunitex".
    if (!race) return past.at("winlight");
    const Json& placed = past.at(race->placingKey());
    return race->winningBoxes(textOf(past.at("wintype")), {placed.at(0), placed.at(1), past.at("winunitex")});
}

}  // namespace

// Pairs the row's entries with the reply's rounds by position, starting at `unseen`: with 1, the
// first entry on screen is compared with history[1]. The row may be shorter than the rest of the
// list but not longer, as at() fails beyond the end.
void judgeHistory(const BoardPlayer& player, const Json& round, std::size_t unseen) {
    const auto* race = std::get_if<boards::RaceSpec>(&player.spec.show);
    const Json& history = round.at(race ? "lastfive_match" : "lastresult");
    for (std::size_t i = unseen; const auto& entry : player.game().historyRow->children()) {
        const Json& past = history.at(i++);
        const boards::RowSpec& row = player.spec.row;
        const std::string kind = past.at("wintype"), side = textOf(field(past, "winbtp"));
        std::vector<std::string> winners = winnersOf(race, past);
        // Kinds in `narrow` are checked for their first winner only, others for up to three: five
        // winners are cut to 3, two stay 2. Without the min, resize would pad a short list with
        // empty names.
        winners.resize(std::min<std::size_t>(winners.size(), std::ranges::count(row.narrow, kind) > 0 ? 1 : 3));
        for (const std::string& winner : winners)
            must(player.seesPicture(*entry, boards::named(row.winner.key, winner)),
                 "an older round is shown with another winner");
        must(side.empty() || player.seesPicture(*entry, boards::named(row.side.key, side)),
             "an older round is shown with another side");
        const Money times = race && kind != "multiplier" ? 1 : numberOf(field(past, "multiplier"));
        const auto texts = textsIn(*entry);
        // A multiple of 3 needs the text "x3"; with 1 or less the entry may hold no text at all.
        must(times > 1 ? std::ranges::count(texts, "x" + std::to_string(times)) > 0 : texts.empty(),
             "an older round is shown with another multiple");
    }
}

namespace {

// Needs at least one winner and a filled history row, as it takes the front of both. It must run
// before the win is counted, because the last check relies on a header that still lacks it.
void judgeLastResult(BoardPlayer& player, const Json& reply, const std::vector<std::string>& winners) {
    const boards::BoardGame& game = player.game();
    must(game.lastResult->toStage({}) == Point{}, "the result isn't in view");
    for (const boards::BetBox* box : game.lastResult->boxes())
        must(box->lit() == (std::ranges::count(winners, box->box.id) > 0),
             "box " + box->box.id + " has the wrong light");
    // Light and grey exclude each other, so a box that is both lit and grey fails, and so does one
    // that is neither.
    for (const boards::BetBox* box : game.lastResult->boxes())
        must((box->tone().saturation < 0) != box->lit(),
             "box " + box->box.id + " is grey though it won, or isn't though it lost");
    judgeBoxes(player, reply.at("game"));
    const Node& newest = *game.historyRow->children().front();
    const Json& result = reply.at("game").at("result");
    // The mark for a special kind is expected only if the multiplier is exactly 1; a higher one is
    // checked as a text such as "x2" instead.
    if (const std::string kind = result.at("wintype"); kind != "normal" && field(result, "multiplier") == 1)
        must(player.seesPicture(newest, boards::named(player.spec.row.kind.key, kind)),
             "the row doesn't mark this round as " + kind);
    if (const Money times = numberOf(field(result, "multiplier")); times > 1)
        must(std::ranges::count(textsIn(newest), "x" + std::to_string(times)) > 0, "the row shows another multiple");
    if (const std::string side = textOf(field(result, "winbtp")); !side.empty())
        must(player.seesPicture(newest, boards::named(player.spec.row.side.key, side)), "the row names another side");
    must(game.bar->winText->text() == player.world.written(amountIn(reply, "winamt")), "WIN isn't the server's");
    must(game.bar->totalText->text() == player.world.written(numberOf(field(reply, "game", "bettotal"))),
         "TOTAL BETS isn't the server's");
    must(player.seesPicture(*game.historyRow->children().front(),
                            boards::named(player.spec.row.winner.key, winners.front())),
         "the row doesn't begin with this round");
    judgeHistory(player, reply.at("game"));
    // With 900 in the header, a win of 50 and no jackpot, the balance must be 950.
    must(player.shown() + amountIn(reply, "winamt") + amountIn(reply, "jackpotamt") == player.balance(),
         "the header knows of the win before it is counted, or lacks money");
}

}  // namespace

void judgeOpening(const BoardPlayer& player, const Json& init, const Json& last) {
    const World& world = player.world;
    must(world.sees(world.written(init.at("game").at("dfstake").get<Money>()),
                    in(*player.game().bar->button(boards::ButtonAct::chip))),
         "the chip button shows another value than the first stake");
    must(assets.soundManager.isBgSndPlaying(), "no music plays");
    for (const auto& [key, amount] :
         {std::pair{"totalbets", player.game().bar->totalText}, {"win", player.game().bar->winText}})
        must(world.sees(langTranslate(key), near(*amount, {60, 45})), "an amount isn't named " + std::string(key));
    const Json& symbols = field(init, "game", "initial", "symposition");
    if (const auto* light = std::get_if<boards::LightSpec>(&player.spec.show); light && symbols.is_array())
        for (std::size_t lamp = 0; lamp < light->lamps.size(); ++lamp) {
            // The symbol is looked for in a square of 8 by 8 centred on the lamp: for a lamp at
            // (100, 60) it spans 96 to 104 and 56 to 64.
            const auto [x, y] = light->lamps[lamp].at;
            must(
                world.shows(boards::named(boards::lampPicture, textOf(symbols.at(lamp))), within({x - 4, y - 4, 8, 8})),
                "lamp " + std::to_string(lamp + 1) + " bears another symbol");
        }
    if (const auto* ring = world.find<boards::LampRing>()) {
        const auto lit = ring->won(), drawn = winningLamps(field(last, "last", "result", "winpos"));
        // Compared as sets, since neither the order of the lamps nor repeated numbers matter.
        must(std::set(lit.begin(), lit.end()) == std::set(drawn.begin(), drawn.end()),
             "other lamps are lit than have won the last round");
    }
    if (const auto* plate = world.find<boards::ResultPlate>())
        for (const auto& [side, mark] : {std::pair{"B", "banker"}, {"P", "player"}, {"T", "tie"}})
            must(player.seesPicture(*plate, mark) == (field(last, "last", "result", "winbtp") == side),
                 "another side is marked as the winner of the last round");
    const boards::MeterSpec& meter = player.spec.panel.meter;
    // Only the jackpot is judged below this return, so checks for boards without one must stand
    // above it.
    if (meter.jackpotField.empty()) return;
    const auto& [x, y, width, height] = meter.amount.at;
    const auto written = [](Node& node) {
        const auto* text = dynamic_cast<const Text*>(&node);
        return text && !text->text().empty();
    };
    const Node* amount = world.find(written, within({x, y, width, height}));
    // The first and last elements are the inclusive limits of the amount. If no text is found, 0
    // is compared with them.
    const Json& seed = init.at("jackpot").at("random").at(std::string(meter.jackpotField));
    const Money seen = amount ? amountIn(dynamic_cast<const Text&>(*amount).text()) : 0;
    must(seen >= seed.front() && seen <= seed.back(), "the jackpot is shown as " + std::to_string(seen));
}

// An award is fully shown once the dark layer (`PrizeBackdrop`) behind it has darkened the game.
static bool hasCome(const World& world, const Node& award) {
    const Node* backdrop =
        world.find([](Node& node) { return dynamic_cast<PrizeBackdrop*>(&node) != nullptr; }, in(award));
    return !backdrop || backdrop->alpha() == 1;
}

Json watchRound(BoardPlayer& player, const std::string& outcome, const Fn& begin, const SavePicture& savePicture) {
    World& world = player.world;
    const boards::BoardGame& game = player.game();
    // Shared, since the server's thread may still use it after a round has failed.
    const auto reply = std::make_shared<Json>();
    const auto keep = [reply](Json& sent) { *reply = sent; };
    const std::string action(player.spec.requests.draw);
    // Both entries must be with the server before begin(), which may cause the draw at once. The
    // first fixes the outcome, the second copies the reply with the result: on boards with a clock
    // that is the answer to a separate action, elsewhere the answer to the draw.
    world.server.follow({.action = action, .outcome = outcome});
    world.server.follow(
        {.action = player.spec.clock ? "result" + std::string(player.spec.clock->game) : action, .edit = keep});
    // Cleared here so that the fanfare watchPayout asks for can't be one from before this round.
    world.heard.clear();
    begin();

    const auto headerIn = [&] { return game.headerView().x() == 0 && game.headerView().y() == 0; };
    must(world.runUntil([&] { return !headerIn(); }, 60), "the panel doesn't leave for \"" + outcome + "\"");
    const auto odds = textsOn(*game.board, &boards::BetBox::odds),
               stakes = textsOn(*game.board, &boards::BetBox::stake);
    const BoardPlay play = std::visit([](const auto& show) { return playOf(show); }, player.spec.show);
    const auto watcher = play.watch(player, *reply);
    // The watcher ticks before the header is tested, so it also sees the moment at which the panel
    // is back.
    const auto back = [&] {
        watcher->tick(savePicture);
        return headerIn();
    };
    must(world.runUntil(back, 120), "the show of \"" + outcome + "\" doesn't end");
    watcher->ended();
    judgeLastResult(player, *reply, watcher->winners());
    must(textsOn(*game.lastResult, &boards::BetBox::odds) == odds, "the result shows other odds than were played at");
    must(textsOn(*game.lastResult, &boards::BetBox::stake) == stakes, "the result shows other stakes than were placed");
    // Waits at most a second for the backdrop to darken and ignores the outcome, as only the
    // picture follows.
    if (const auto* cash = world.find<jackpotAnimation>()) world.runUntil([&] { return hasCome(world, *cash); }, 1);
    savePicture("paid");
    return *reply;
}

void watchPayout(BoardPlayer& player, const Json& reply, const SavePicture& savePicture) {
    World& world = player.world;
    const Money jackpot = amountIn(reply, "jackpotamt");
    must((world.find<jackpotAnimation>() != nullptr) == (jackpot > 0), "the jackpot's overlay is missing or undue");
    must(jackpot == 0 || world.sees(player.world.written(jackpot)), "the jackpot's amount isn't shown");

    const Money won = amountIn(reply, "winamt");
    bool rained = false;
    // Runs at each poll and keeps the last header amount in `before`, which shows whether the
    // count ever falls. It is done once the header equals the balance and the jackpot's overlay
    // has gone.
    const auto counted = [&, before = player.shown(), check = JackpotCheck()]() mutable {
        check.tick(world);
        rained |= jackpot == 0 && coinsRain(world);
        must(player.shown() >= before && player.shown() <= player.balance(), "the count runs back, or too far");
        before = player.shown();
        // WIN runs down before the jackpot is counted. With a balance of 1500 that includes a
        // jackpot of 400, a header of 1000 leaves 100 in WIN; at 1200 the difference is -100, and
        // WIN must stay at 0.
        const Money uncounted = std::max<Money>(0, player.balance() - jackpot - before);
        must(player.game().bar->winText->text() == world.written(uncounted), "WIN isn't what is still to be counted");
        return before == player.balance() && !world.find<jackpotAnimation>();
    };
    must(world.runUntil(counted, 20), "the count doesn't reach the balance");
    // Coins are due from five times the total bet: for a bet of 20, a win of 100 rains and 99
    // doesn't. Testing won > 0 keeps 0 >= 0 from demanding coins when both are zero.
    must(jackpot > 0 || rained == (won > 0 && won >= 5 * numberOf(field(reply, "game", "bettotal"))),
         "coins rain for a small win, or don't for a great one");
    const std::string fanfare(player.spec.sounds.win);
    must(fanfare.empty() || world.hears(fanfare) == (won + jackpot > 0), "a loss sounds like a win, or the reverse");

    Node* item = world.find<jackpotprizeAnimation>();
    must((item != nullptr) == (numberOf(field(reply, "jackpot", "awards")) == 20),
         "the item's overlay is missing or undue");
    if (item) {
        world.runUntil([&] { return hasCome(world, *item); }, 1);
        savePicture("item");
        // The overlay's last child is what closes it, so a node appended after that one would
        // break this tap.
        must(world.stage.tap(*item->children().back()), "the item can't be closed");
    }
    const auto boardIsBack = [&] { return player.game().board->toStage({}) == Point{}; };
    // The next round has 3 seconds to come by itself. If it doesn't, the spec must say that the
    // board waits, after every payout or only after a jackpot, and NEW GAME has to bring it.
    if (!world.runUntil(boardIsBack, 3)) {
        const auto then = player.spec.payout.then;
        must(then == boards::Payout::waits || (then == boards::Payout::waitsAfterJackpot && jackpot > 0),
             "no round follows");
        player.press(boards::ButtonAct::newGame);
        must(world.runUntil(boardIsBack, 3), "NEW GAME doesn't bring the board");
    }
    const boards::BoardGame& game = player.game();
    // Nothing of the last round may remain by now: WIN is zero, the counting loop is silent and no
    // box is lit.
    must(game.bar->winText->text() == world.written(0) && !assets.soundManager.isSfxPlaying("moneyLoop"),
         "the old win is still shown or counted");
    for (const boards::BetBox* box : game.board->boxes()) must(!box->lit(), "a box of the next round is lit");
    world.run(0.1);
}
