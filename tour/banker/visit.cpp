// Plays the games against the banker: their scripted rounds, and what may happen around them.
#include "tour/Visit.h"
#include "client/assets.h"
#include "client/global.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "records/Brand.h"
#include "tour/banker/plays.h"
#include "tour/countChecks.h"
#include "tour/reading.h"
#include "tour/tables/pages.h"

#include <cmath>
#include <set>

namespace {

// One object plays the whole visit at one table, so each step begins where the step before has
// left the table. What a round needs to remember between its deal and its judgement lies in the
// members at the end.
class BankerVisit {
public:
    explicit BankerVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec), plays(playsOf(spec)) {}

    // The order matters. The last scripted round ends with REBET instead of a new game, and
    // rebet() looks at the bets which that press has placed. It then clears them, so that limit()
    // begins with an empty table.
    void run() {
        // This must be set before the player enters, so that the table starts with the low limit
        // that limit() fills up to.
        world.server.follow(
            {.action = std::string(spec.init), .edit = [](Json& reply) { reply["game"]["maxbet"] = mostOnBox; }});
        player.enter();
        pages();
        for (const BankerPlay& play : plays) {
            playThrough(play);
            player.press(&play == &plays.back() ? ButtonAct::rebet : ButtonAct::newGame);
        }
        rebet();
        limit();
        failures();
        prize();
        returnInMidTurn();
    }

private:
    using ButtonAct = banker::ButtonAct;
    static constexpr Money mostOnBox = 30'000;  // so little that the wallet of any brand can fill a box

    void same(const std::string& seen, const std::string& wanted, const std::string& what) const {
        must(seen == wanted, what + " shows \"" + seen + "\" instead of \"" + wanted + "\"");
    }
    // The balance is the server's and the shown amount is the header's. Bets that are placed but
    // not yet dealt are missing only from the header, so their sum is the difference. Once the
    // server has taken the bets, the difference must be 0 again.
    Money staked() const { return player.balance() - player.shown(); }

    void pages() {
        turnPages(visit, spec.guide);
        player.startPlaying();
        visit.savePicture("open");
        // The texts at 0 and 2 are the captions for the bets and the win. The text between them
        // isn't compared here.
        const auto named = textsIn(*world.find<banker::BankerBar>());
        same(named.at(0) + " " + named.at(2), langTranslate("bets") + " " + langTranslate("win"), "the bar");
    }

    // ---- a round

    void picture(const BankerPlay& play, const std::string& moment) {
        if (play.pictured) visit.savePicture(play.name + " " + moment);
    }

    // Leaves the round dealt but no turn taken.
    void deal(const BankerPlay& play) {
        player.awaitBets();
        // Must be read before the deal, because the server takes the bets then. judge() and
        // returnInMidTurn() reckon from this amount.
        before = player.balance();
        for (const std::string& box : play.boxes) player.place(box);
        player.deal(play.pieces);
        must(!player.mayLeave(), "a round can be left");
    }

    // Plays the acts of the script in order, and judges the table at each of them in the callback
    // given to take().
    void takeTurns(const BankerPlay& play) {
        for (int number = 0; const BankerTurn& turn : play.turns) {
            // The table itself holds back a refused act and shows a message, so no reply of the
            // server is prepared for it.
            if (!turn.refused) player.scriptReply(buttonOf(spec, turn.act).action);
            player.take(turn, [&] {
                must(staked() == 0, play.name + ": the header isn't the server's balance at a turn");
                judgeHands(play);
                judgeTurn(play);
                judgeNoResult(play);
                // Reads as "if the act is insurance, its call must have been heard".
                must(turn.act != ButtonAct::insure || world.hears("sound_insurance"), "the insurance isn't called out");
                if (const auto* cards = std::get_if<banker::BlackjackSpec>(&spec.game))
                    must(world.shows(cards->insuranceLight.picture.key) == player.offers(ButtonAct::insure),
                         "the insurance is lit though it isn't offered, or isn't though it is");
                picture(play, "turn " + std::to_string(++number));
            });
            // A refused act leaves the turn open. The script goes on with the same act, usually
            // after a swap of tiles.
            if (turn.refused) judgeRefusal(play, turn.act);
        }
    }

    // The stake on each hand, by the latest reply; 0 for a box that was folded.
    std::map<std::string, Money> stakesInReply() const {
        // The two games report stakes in different shapes. The first loop reads the stakes at
        // blackjack, the second the boxes at dominoes, and a reply fills the map from the shape it
        // has.
        const Json& result = player.latestResult();
        std::map<std::string, Money> stakes;
        // An insurance counts towards its box, as its chips lie there too: a bet of 500 with 250
        // of insurance gives 750.
        for (const auto& [id, stake] : field(result, "playerstakes").items())
            stakes[id] = stake.get<Money>() + numberOf(field(result, "insurance", id));
        for (const std::string id : {"1", "2", "3"}) {
            const Json& box = field(result, "player" + id);
            if (!box.is_object()) continue;
            // A second tile in the last pair means that the box has called and drawn its fourth
            // tile.
            const bool called = box.at("display").at("display_card").back().size() == 2;
            const bool deciding = box.at("playeraction").at("playerfold") == 1;
            // With an ante of 500 this gives 1000 after a call, 500 while the box may still fold,
            // and 0 once it has folded.
            stakes[id] = box.at("playerstakes").at("ante").get<Money>() * (called ? 2 : deciding ? 1 : 0);
        }
        return stakes;
    }

    // Of the banker's cards, only the first may lie open. Only the box whose turn it is may be lit.
    void judgeTurn(const BankerPlay& play) const {
        const Json& result = player.latestResult();
        // The open card comes either alone or at the head of a list. Any further card that shows
        // on the table makes the comparison fail.
        if (const Json& open = field(result, "bankercard"); !open.is_null())
            same(player.pieces("banker"), textOf(open.is_array() ? open.front() : open), play.name + ": the banker");
        std::string current;
        // The hands are listed in the order of play, with a split hand such as 10 right after its
        // box. The first hand that may still act has the turn.
        for (const std::string id : {"1", "10", "2", "20", "3", "30"}) {
            const Json &cards = field(result, "playeraction", id),
                       &tiles = field(result, "player" + id, "playeraction");
            if (current.empty() &&
                (field(cards, "playerhit") == 1 || field(tiles, "playerready") == 1 || field(tiles, "playerfold") == 1))
                current = id.substr(0, 1);
        }
        const auto* cards = std::get_if<banker::BlackjackSpec>(&spec.game);
        // Each game has its own picture for the lit box, and the check below is the same for both.
        const std::string light(cards ? cards->litSpot.key : std::get<banker::DominoSpec>(spec.game).litAnte.key);
        for (const char* box : {"1", "2", "3"})
            must(world.shows(light, in(player.table().box(box))) == (box == current),
                 play.name + ": another box is lit than \"" + current + "\", whose turn it is");
    }

    // The pictures on the hands that show how each hand has ended.
    std::vector<std::string> verdicts() const {
        // Dominoes has one picture for a win and one for a loss. Blackjack has a picture for each
        // verdict word, named after a common key.
        if (const auto* tiles = std::get_if<banker::DominoSpec>(&spec.game))
            return {std::string(tiles->won.key), std::string(tiles->lost.key)};
        const auto& cards = std::get<banker::BlackjackSpec>(spec.game);
        std::vector<std::string> signs;
        for (const auto word : cards.verdicts) signs.push_back(banker::named(cards.verdict.key, word));
        return signs;
    }

    // Before its draw, a round must show no result, since that could only be the result of the round before.
    void judgeNoResult(const BankerPlay& play) const {
        for (const std::string& sign : verdicts())
            must(!world.shows(sign, in(player.table())), play.name + ": " + sign + " is shown before the end");
        // Until the draw, the table of pays must show the picture of the first bonus in its list.
        if (const auto* tiles = std::get_if<banker::DominoSpec>(&spec.game))
            must(world.shows(banker::named(tiles->paytable.picture.key, tiles->bonuses.front())),
                 play.name + ": the table lights a bonus before the end");
    }

    // While the round runs, each box must show its own cards and stakes.
    void judgeHands(const BankerPlay& play) {
        // Compares the table with the latest reply, so it must run after the table has had time to
        // show that reply.
        const auto stakes = stakesInReply();
        Money sum = 0;
        for (const auto& [id, stake] : stakes) sum += stake;
        // BETS still holds the bet of a folded box.
        if (std::ranges::none_of(stakes, [](const auto& one) { return one.second == 0; }))
            same(player.totalBets(), world.written(sum), play.name + ": BETS at a turn");
        // Chips are checked in both games. Cards, totals and calls are checked only where the
        // reply lists cards for the hand.
        for (const auto& [id, stake] : stakes) {
            const std::string what = play.name + ": box " + id;
            same(std::to_string(player.lyingOn(id)), std::to_string(stake), what + " with its stakes");
            const Json& cards = field(player.latestResult(), "playercard", id);
            if (cards.is_null()) continue;
            std::string held;
            for (const std::string card : cards) held += (held.empty() ? "" : " ") + card;
            same(player.pieces(id), held, what);
            // A hand of 26 must be called as "sound_bust", and one of 20 as "sound_20".
            const Money total = player.latestResult().at("playercardvalue").at(id);
            must(world.sees(std::to_string(total), in(player.table().box(id))), what + " shows another total");
            must(world.hears(total > 21 ? "sound_bust" : "sound_" + std::to_string(total)),
                 what + ": its total isn't called out");
        }
    }

    // The table must say why the act is refused, mark the pairs as wrong and still offer the act
    // after the message is closed.
    void judgeRefusal(const BankerPlay& play, ButtonAct act) {
        must(world.sees(errorText("lower_set_first")), play.name + ": no message says why nothing happens");
        // The shift drops the lowest byte of the colour. What remains must not be 0x00ffff, the
        // colour that pairs in a right order have.
        eachVisible<Text>(player.table().box(play.boxes.front()), [&](const Text& value) {
            const bool inPair = value.text().size() == 1;  // a text with more digits is the amount of a bet
            must(!inPair || std::uint32_t(value.style().colour) >> 8 != 0xffff, play.name + ": wrong pairs look right");
        });
        picture(play, "refused");
        must(world.tap("OK") && player.offers(act), play.name + ": the lower set is played first");
        world.run(0.5);
    }

    // Each amount must equal the chips above it. These are the stake, the win that lies beside it, or both.
    void judgeAmounts(const BankerPlay& play) const {
        // The tray tells what each chip is worth. An amount passes if at least one stack within
        // reach has exactly that worth, so an amount without chips near it fails.
        const Node& tray = *world.find<tables::chip_tray>();
        eachVisible<banker::BetChips>(player.table(), [&](const banker::BetChips& stake) {
            eachVisible<tables::AmountBox>(stake, [&](const tables::AmountBox& amount) {
                const std::string shown = spaced(textsIn(amount));
                bool holds = false;
                eachVisible<tables::ChipStack>(stake, [&](const tables::ChipStack& chips) {
                    constexpr Size reach{30, 600};  // stacks of any height
                    holds = holds || (near(chips, reach)(amount) && shown == world.written(worthOf(tray, chips)));
                });
                must(holds, play.name + ": other chips than " + shown + " lie over that amount");
            });
        });
    }

    // Follows the table from the last turn to the offer of a new game, then compares the end with
    // the script. It also fills the notes on chips that judgePaid() reads afterwards.
    void judge(const BankerPlay& play) {
        // The highest win shown so far. WIN falls back to 0 while it is counted into the header,
        // so its final value can't tell what was paid.
        Money most = 0;
        // The notes of the round before must go, or its boxes would be judged again.
        paid.clear();
        given.clear(), fromBank.clear();
        WinCountCheck count;
        std::optional<std::string> counted;  // the banker's pieces at the moment when their worth is shown
        // Runs again and again while the table moves, so it catches states that are gone when the
        // round ends.
        const auto over = [&] {
            // Taken once, when the first text appears at the banker. It must equal the banker's
            // final hand, so his worth may not show before his last piece is drawn.
            if (!counted && !player.texts("banker").empty()) counted = player.pieces("banker");
            judgeAmounts(play);
            for (const HandSeen& hand : play.hands)
                if (hand.box != "banker") {
                    // Keeps the maximum, since the chips are taken from the box at the end.
                    paid[hand.box] = std::max(paid[hand.box], player.lyingOn(hand.box));
                    followChips(hand.box);
                }
            const Money win = amountIn(player.win());
            if (win > 0 && most == 0) picture(play, "paid");
            // While WIN still rises, the header must stay at the balance less the stakes. The win
            // may enter it only during the count.
            if (win > most)
                must(player.shown() == before - play.staked, play.name + ": the win is paid before it is counted");
            most = std::max(most, win);
            // WIN below its maximum means that the count has begun, and from then on each step is
            // checked.
            if (win < most) count.tick(player.shown(), win, player.balance());
            return player.offers(ButtonAct::newGame);
        };
        // Takes pictures 1.6 and 3.2 seconds into the settling, unless the round is over by then.
        for (const char* moment : {"revealed", "settling"})
            if (!world.runUntil(over, 1.6)) picture(play, moment);
        must(world.runUntil(over, 60), play.name + " doesn't end");
        picture(play, "over");
        same(world.written(most), world.written(play.back), play.name + ": WIN");
        same(player.win(), world.written(0), play.name + ": WIN after the count");
        same(player.totalBets(), world.written(play.staked), play.name + ": BETS");
        must(!assets.soundManager.isSfxPlaying("moneyLoop"), play.name + ": the sound of the count doesn't end");
        // For a natural with a bet of 500, the header must end 750 above the amount before the
        // round: -500 + 1250.
        same(world.written(player.shown()), world.written(before - play.staked + play.back),
             play.name + ": the header");
        must(staked() == 0 && player.mayLeave(),
             play.name + " ends on another balance than the server's, or can't be left");
        for (const HandSeen& hand : play.hands) {
            const std::string what = play.name + ": box " + hand.box;
            same(player.pieces(hand.box), hand.pieces, what);
            // If the banker's worth was never shown, the empty text differs from his pieces and
            // the check fails.
            if (hand.box == "banker") same(counted.value_or(""), hand.pieces, what + " when it is counted");
            same(player.texts(hand.box), hand.values, what);
            // One darkened node anywhere in the box is enough to count it as dark.
            const bool dark =
                world.find([](Node& node) { return node.tone().brightness < 0; }, in(player.table().box(hand.box)));
            // Two-digit texts compare like numbers, so "26" is a bust. The length keeps out the
            // pairs of dominoes, such as "9 7". The banker's cards stay bright even at 25.
            const bool bust = hand.values.size() == 2 && hand.values > "21" && hand.box != "banker";
            must(dark == (bust || hand.banners == "box_fold"),
                 what + " is dark though it isn't out, or isn't though it is");
            same(player.pictures(hand.box, {"box_win", "box_lose", "box_fold", "bonus_big", "bonus_doubles"}),
                 hand.banners, what);
        }
    }

    // Notes the boxes whose chips have reached the player, and the boxes whose chips have come from the banker or gone
    // there.
    void followChips(const std::string& box) {
        // Must be called while the chips move, since a single look at the end would miss their
        // way. A stack within 20 of the win spot has reached the player, and one above the upper
        // edge of the box is on the banker's side.
        eachVisible<tables::ChipStack>(player.table().box(box), [&](const tables::ChipStack& chips) {
            const Spot his = spec.chipStyle.winBox;
            if (!chips.empty() && std::hypot(chips.x() - his.x, chips.y() - his.y) < 20) given.insert(box);
            if (!chips.empty() && chips.y() < 0) fromBank.insert(box);
        });
    }

    // The result of each hand and the worth of the banker's cards must be called out. At dominoes, the table of pays
    // must also light the bonus that the last box has won.
    void judgeCalls(const BankerPlay& play, const Json& drawn) const {
        // Collects the expected calls first and then looks for each among the sounds heard since
        // the round began. Their order isn't checked.
        std::vector<std::string> calls;
        // A bust and a lower hand are both called as a win of the banker. A result that isn't
        // listed here throws.
        static const std::map<std::string, std::string> words{{"winblackjack", "sound_blackjack"},
                                                              {"win", "sound_playerwin"},
                                                              {"push", "sound_push"},
                                                              {"lose", "sound_dealerwin"},
                                                              {"bust", "sound_dealerwin"}};
        for (const auto& [hand, result] : field(drawn, "result").items()) calls.push_back(words.at(result));
        // Only a reply with a worth for the banker's cards adds this call.
        if (const Money total = numberOf(field(drawn, "bankercardvalue")); total > 0)
            calls.push_back(total > 21 ? "sound_bust" : "sound_" + std::to_string(total));
        // A bonus may stand before the verdict, as in "bonus_doubles box_win", so only the end of
        // the text counts. A folded box adds no call.
        for (const HandSeen& hand : play.hands)
            if (hand.banners.ends_with("box_win") || hand.banners.ends_with("box_lose"))
                calls.push_back(hand.banners.ends_with("box_win") ? "sound_playerwin" : "sound_dealerwin");
        if (const auto* game = std::get_if<banker::DominoSpec>(&spec.game)) {
            const std::string bonus = drawn.at("player" + play.boxes.back()).at("bonuswin");
            must(world.shows(banker::named(game->paytable.picture.key, bonus)),
                 play.name + ": the table lights another bonus than " + bonus);
        }
        for (const std::string& call : calls) must(world.hears(call), play.name + ": " + call + " isn't heard");
    }

    // Judges the verdicts on cards. The verdicts on tiles are listed with the scripted rounds.
    void judgeVerdicts(const BankerPlay& play, const Json& drawn) const {
        const auto* cards = std::get_if<banker::BlackjackSpec>(&spec.game);
        if (!cards) return;
        for (const auto& [hand, result] : drawn.at("result").items()) {
            // Covers "win" and "winblackjack", which share one picture. A "bust" gets the picture
            // for "lose".
            const bool won = textOf(result).starts_with("win");
            // Searches for all verdicts, so a second picture on the same hand fails too.
            same(player.pictures(hand, verdicts()),
                 banker::named(cards->verdict.key, won                ? "win"
                                                   : result == "push" ? "push"
                                                                      : "lose"),
                 play.name + ": the verdict on hand " + hand);
        }
    }

    // A box that has won must show how much, together with the stake that comes back.
    void judgePaid(const BankerPlay& play, const Json& drawn) const {
        // Covers the boxes that the script lists in its hands. A round that lists only the banker
        // has nothing to judge here.
        for (const auto& [id, most] : paid) {
            // Blackjack gives one sum for each hand, dominoes several parts for each box. The sum
            // includes the stake that comes back.
            Money back = numberOf(field(drawn, "winstakes", "playerwin", id));
            for (const auto& [part, amount] : field(drawn, "player" + id, "winstakes").items())
                back += amount.get<Money>();
            const Money insured = numberOf(field(drawn, "winstakes", "insurancewin", id));
            must(given.contains(id) == (back + insured > 0),
                 play.name + ": the chips of box " + id +
                     " go to the player though it has lost, or don't though it has won");
            const Money stake = stakesInReply().at(id);
            // After a push, 500 come back on a stake of 500 and the banker adds nothing. Only a
            // higher sum needs chips from his side.
            must(back <= stake || fromBank.contains(id),
                 play.name + ": what box " + id + " wins doesn't come from the banker");
            // A bet of 500 that wins shows 1000 at its highest. One that loses shows its own 500
            // before the chips are taken away.
            if (field(drawn, "insurance", id).is_null())
                same(std::to_string(most), std::to_string(std::max(back, stake)),
                     play.name + ": what box " + id + " wins");
        }
    }

    // Plays one whole round and leaves it at the offer of a new game. With an award, the server is
    // told to let the round win it.
    void playThrough(const BankerPlay& play, const std::string& award = {}) {
        // Shared with the callback that the server keeps, so the result stays alive for as long as
        // either side needs it.
        const auto drawn = std::make_shared<Json>();
        world.server.follow({.action = std::string(spec.draw), .outcome = award, .edit = [drawn](Json& sent) {
                                 *drawn = sent.at("game").at("result");
                             }});
        // Calls of the round before would otherwise pass for calls of this one.
        world.heard.clear();
        deal(play);
        takeTurns(play);
        // The callbacks in takeTurns() don't cover what the last act changes, such as the card
        // that makes 26. This looks once more, before the draw. A natural has no turns and skips
        // it.
        if (!play.turns.empty()) {
            world.run(0.7);
            judgeHands(play);
        }
        // Must come before the checks below: it waits for the end of the round, when the draw has
        // been answered, and notes the chips for judgePaid().
        judge(play);
        judgeCalls(play, *drawn);
        judgeVerdicts(play, *drawn);
        judgePaid(play, *drawn);
        visit.drawnWithin(40);
        takePrize(!award.empty());
    }

    // Any round may win an item by chance, whether `expected` or not.
    void takePrize(bool expected) {
        // Must run before the next button is pressed, so that an item which is shown gets its tap
        // first.
        auto* item = world.find<jackpotprizeAnimation>();
        must(item || !expected, "the item isn't shown");
        if (!item) return;
        if (expected) visit.savePicture("prize");
        world.stage.tap(*item->children().back());
        world.run(0.1);
    }

    // ---- around a round

    void rebet() {
        player.await(ButtonAct::deal);
        visit.savePicture("rebet");
        // The last round had three boxes, so 1500 must lie there, though 2500 were staked in the
        // end. Doubles, splits and calls aren't placed again.
        must(staked() == 500 * std::ssize(plays.back().boxes), "REBET doesn't place the last round's first bets");
        player.press(ButtonAct::clear);
        must(staked() == 0, "CLEAR leaves bets");
        for (const char* box : {"1", "2", "3", "banker"})
            same(player.pieces(box) + player.texts(box), "", "a cleared box");
    }

    // Touches chips at their corners, where even a blank picture has its pixel.
    void choose(int chip) {
        const tables::TraySpec& tray = banker::chipColumn;
        player.tapAt({spec.chip.x + 0.5, spec.chip.y + 0.5});
        world.run(0.6);
        visit.savePicture("tray");
        // The chips stand in a column, so chip 5 lies five steps below the first.
        player.tapAt({tray.first.x + 0.5, tray.first.y + 0.5 + chip * tray.step.y});
        world.run(1.5);
    }

    // The box holds a small chip before the bigger ones are added, and the sum must stop exactly
    // at the limit that run() has set.
    void limit() {
        player.place("2");
        choose(5);
        player.place("2", 3);
        must(staked() == mostOnBox, "a box doesn't fill up to its limit");
        player.press(ButtonAct::clear);
        // The rounds that follow reckon with bets of 500, so the chip must be changed back.
        choose(1);
    }

    void refuse(std::string_view action) {
        world.server.follow({.action = std::string(action), .status = "error", .error = "invalid_params"});
    }
    // After any refusal the message must come within 10 seconds, the header must agree with the
    // server, and the player must be free to leave.
    void mustReport(const std::string& what) {
        must(world.runUntil([&] { return world.sees("OK"); }, 10), "no message reports " + what);
        world.run(0.5);
        must(player.mayLeave() && staked() == 0, what + " locks the player in, or falsifies his balance");
        must(world.tap("OK"), "the message about " + what + " can't be closed");
        world.run(0.5);
    }

    // Refuses a deal, a turn and a draw, one after the other. The last two happen in a single
    // round, which must still end as scripted.
    void failures() {
        player.place("2");
        refuse(spec.deal);
        player.press(ButtonAct::deal);
        mustReport("a refused deal");

        // A copy, since its last turn is taken off and the shared list must stay whole.
        BankerPlay play = plays.front();
        const BankerTurn last = play.turns.back();
        play.turns.pop_back();
        deal(play);
        takeTurns(play);
        refuse(buttonOf(spec, last.act).action);
        player.press(last.act);
        mustReport("a refused turn");
        // Set before the act is repeated: this time the turn is accepted, and the draw that
        // follows it meets the refusal.
        refuse(spec.draw);
        player.press(last.act);
        mustReport("a refused draw");
        // The judgement uses only the hands and amounts, so the missing turn doesn't matter.
        judge(play);
        takePrize(false);
        player.press(ButtonAct::newGame);
    }

    // Plays the first round again, this time with an item that must appear.
    void prize() {
        playThrough(plays.front(), "item");
        player.press(ButtonAct::newGame);
    }

    // Leaves after the deal, before any act. The first round is chosen because its box loses as it
    // lies: at blackjack, 14 stand against 17. The bet of 500 must therefore be gone on return.
    void returnInMidTurn() {
        deal(plays.front());
        player.await(plays.front().turns.front().act);
        backToLobby();
        world.run(10);
        must(world.screen() == brandOf(global.country).lobbyId, "the lobby doesn't come back");
        player.enter();
        player.startPlaying();
        must(staked() == 0 && player.balance() == before - 500, "a round that was left isn't settled as it lay");
    }

    Visit& visit;
    World& world;
    BankerPlayer player;
    // This and the list below refer to what the members above them hold, so they must be declared
    // after the player.
    const banker::BankerSpec& spec;
    const std::vector<BankerPlay>& plays;
    Money before = 0;                   // the player's balance before the round
    std::map<std::string, Money> paid;  // the most that lay on each box while it was paid
    std::set<std::string> given;        // boxes whose chips have gone to the player
    std::set<std::string> fromBank;     // boxes whose chips have come from the banker or gone there
};

}  // namespace

// The login comes first, since the visit enters the game straight away.
void visitBanker(Visit& visit) {
    visit.login();
    BankerVisit(visit).run();
}
