// Plays video poker: scripted hands with all that may follow them, refused requests, and replies that can't be read.
#include "tour/Visit.h"
#include "client/assets.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "engine/ui/Button.h"
#include "tour/countChecks.h"
#include "tour/poker/PokerPlayer.h"
#include "tour/reading.h"
#include "tour/tables/TablePlayer.h"

namespace {

// Serves both games, and spec.holds tells them apart: five cards of which some are held, or seven
// that are opened in steps, each for a further stake. The sections share one player and one
// account, so each has to end with DEAL on offer and a stake of 100, on which the next one counts.
class PokerVisit {
public:
    explicit PokerVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec) {}

    // The script for the init must be in place before enter(), which sends that request. stakes()
    // comes early because it leaves the stake at 100 again, and lastMoney() comes last because it
    // takes nearly all the money away.
    void run() {
        // The script keeps its own copy of the lambda, so both share the reply through a pointer.
        // The edit only copies it and changes nothing.
        const auto opening = std::make_shared<Json>();
        world.server.follow({.action = std::string(spec.init), .edit = [opening](Json& sent) { *opening = sent; }});
        player.enter();
        pays = opening->at("game").at("paytable");
        bonusPays = field(*opening, "game", "bonustable");
        visit.savePicture("open");
        stakes();
        spec.holds ? fiveCards() : sevenCards();
        nextDuringTheCount();
        doubles();
        prize();
        refusals();
        unreadableReplies();
        returnInMidHand();
        lastMoney();
    }

private:
    using ButtonAct = poker::ButtonAct;
    // With five cards the straight pays four stakes for one, with seven cards two for each stake,
    // of which playStraight() pays two: 400 in both games.
    static constexpr Money stake = 100, straightWin = 4 * stake;

    // ---- judging

    void same(const std::string& seen, const std::string& wanted, const std::string& what) const {
        must(seen == wanted, what + " shows \"" + seen + "\" instead of \"" + wanted + "\"");
    }
    void same(const std::string& seen, Money wanted, const std::string& what) const {
        same(seen, world.written(wanted), what);
    }
    // gained is counted from the balance before the hand and is negative while only stakes have
    // been paid: one stake of 100 gives -100.
    void headerShows(Money gained, const std::string& when) const {
        same(world.written(player.shown()), before + gained, when + ": the header");
    }
    // Looked up at each call, so it also finds the table of a game that has been left and entered
    // again.
    poker::PayTable& payTable() const { return *world.find<poker::PayTable>(); }
    // Relies on the order of the table's children: the top row is the last of them, and its amount
    // is that row's first text.
    std::string topPay() const { return TablePlayer::textsIn(*payTable().children().back()).at(0); }
    std::string chosenStake() const { return TablePlayer::textsIn(*player.bar().selector).at(1); }

    // Prepares a hand in an order that matters. The sounds are forgotten so that won() judges this
    // hand alone, the award is set before anything can ask for it, and the balance is read after
    // the previous hand has ended but before the stake is paid.
    void begin(const std::string& cards, const std::string& award = "plain") {
        world.heard.clear();
        world.server.follow({.action = std::string(spec.draw), .outcome = award});
        player.await(ButtonAct::deal);
        before = player.balance();
        player.deal(cards);
        must(!player.mayLeave() && !player.bar().selector->plusBtn->touchable(), "a hand can be left or restaked");
    }

    // Judges a won hand before it is collected. row counts from 1, as litRow() does, and faces
    // puts those cards in brackets that don't belong to the win.
    void won(Money staked, Money win, std::size_t row, const std::string& faces) {
        player.await(ButtonAct::collect);
        same(player.buttons(), "double collect", faces);
        same(player.faces(), faces, "a won hand");
        same(player.win(), win, faces + ": the win");
        // A card that hasn't won is toned down, so each card must glow exactly if its tone is
        // untouched.
        for (const auto& place : player.row().children())
            must(world.shows(poker::cardGlow.key, in(*place)) == (place->tone() == Tone{}),
                 faces + ": another card glows than has won");
        // The win still stands on the panel only, so the header lacks just the stakes.
        headerShows(-staked, faces);
        // nameOf() counts the rows from 0. The light is sought in a strip around the name that
        // begins 150 to its left.
        const Point name = nameOf(row - 1);
        must(world.shows(poker::rowLight.key, within({name.x - 150, name.y - 12, 500, 24})) &&
                 payTable().litRow() == row && !player.mayLeave(),
             faces + " lights another row, or can be left");
        must(world.hears(spec.winSound), faces + " isn't celebrated");
        // Coins or the jackpot's sound are demanded from five stakes on: a stake of 100 that wins
        // 500 needs them, one that wins 400 doesn't.
        must(win < 5 * staked || coinsRain(world) || world.hears("jackpotSfx"), faces + " makes no coins rain");
        if (!spec.holds) {
            // The rank is what follows the label's last space: a label that ends with "= 10" must
            // go with "10  10  10" in the table.
            const std::string label = player.bar().fulBtn->label(), rank = label.substr(label.rfind(' ') + 1);
            must(world.sees(rank + "  " + rank + "  " + rank, in(payTable())),
                 "the bonus is promised for another rank");
            return;
        }
        // Only the game with five cards gets this far. It writes each amount to the right of its
        // label, so the search is limited to a strip that starts at the label's middle.
        for (const auto& [label, amount] : {std::pair{"totalbets", staked}, {"win", win}}) {
            const Node* field = labelled(world, langTranslate(label));
            must(field &&
                     world.sees(world.written(amount), within({middleOf(*field).x, middleOf(*field).y - 12, 290, 24})),
                 faces + ": another amount stands beside " + label);
        }
    }

    // The table of bonuses has a row for each number of stakes. Only the row of the number that was paid may be lit.
    void judgeBonuses(Money each, Money paid) const {
        // A row lists its entry of the server's table times one stake, whatever has been paid so
        // far. With two stakes paid the second row is lit, and the others must be dark.
        for (Money row = 1; const Area& at : spec.bonus->lights) {
            const Where there = within({at.x, at.y, at.width, at.height});
            const Money amount = bonusPays.at(std::size_t(row - 1)).get<Money>() * each;
            must(world.shows(poker::bonusLight.key, there) == (row == paid), "the bonus of another step is lit");
            must(world.sees(world.written(amount), there), "the bonus isn't listed to pay " + world.written(amount));
            ++row;
        }
    }

    // Presses NEXT at the end, so a caller goes straight on to endsWith().
    void lost(const std::string& what) {
        player.await(ButtonAct::next);
        same(player.buttons(), "next", what);
        must(player.mayLeave(), what + " can't be left");
        visit.savePicture(what);
        player.press(ButtonAct::next);
    }

    // gained is the net result of the hand, its win less its stakes.
    void endsWith(Money gained, const std::string& what) {
        // Checked at each look, not just at the end: counting only moves money from the panel to
        // the header. A player who had 1000, paid 100 and won 400 must see 1300 in both together
        // all the time.
        const auto over = [&] {
            same(world.written(player.shown() + amountIn(player.win())), before + gained, what + ": balance and win");
            return player.offers(ButtonAct::deal);
        };
        // The result can be ignored, because the next line waits for DEAL anyway.
        world.runUntil(over, 60);
        player.await(ButtonAct::deal);
        headerShows(gained, what);
        must(player.balance() == before + gained && player.mayLeave(), what + " ends on another balance");
        same(player.faces(), spec.holds ? "- - - - -" : "- - - - - - -", what + " at its end");
        must(payTable().litRow() == 0 && !assets.soundManager.isSfxPlaying("moneyLoop"), what + " leaves traces");
    }

    void collect(Money gained, const std::string& what) {
        player.press(ButtonAct::collect);
        endsWith(gained, what);
    }

    // ---- both games

    // The place at which the table of pays names this hand.
    Point nameOf(std::size_t row) const {
        // The server names the hand and the translation gives the text to search for, so the check
        // works in any language.
        const Node* name = labelled(world, langTranslate("pay_" + textOf(pays.at(row).at("hand"))));
        must(name, "the table lacks " + pays.at(row).dump());
        return middleOf(*name);
    }

    void judgePays(Money times) const {
        for (std::size_t row = 0; row < pays.size(); ++row) {
            const Money amount = pays[row].at("pays").get<Money>() * times;
            const auto [x, y] = nameOf(row);
            must(world.sees(world.written(amount), within({x, y - 10, 290, 20})),
                 pays[row].dump() + " isn't listed to pay " + world.written(amount));
        }
    }

    void stakes() {
        const Money top = spec.holds ? 800 : 250;
        same(topPay(), top * stake, "the top row");
        // The stake goes round: up from 100 by way of 500, 1000 and 5000 to 10. Four steps down
        // lead back the same way.
        for (const Money wanted : {500, 1'000, 5'000, 10}) {
            player.tap(*player.bar().selector->plusBtn);
            same(chosenStake(), wanted, "the stake");
            same(topPay(), top * wanted, "the top row");
            judgePays(wanted);
        }
        for (int i = 0; i < 4; ++i) player.tap(*player.bar().selector->minusBtn);
        same(chosenStake(), stake, "the stake, stepped back");
    }

    // Returns what the player has paid: one stake with five cards, two with seven. The straight wins four stakes in
    // both games.
    Money playStraight(const std::string& award = "plain") {
        begin("5S 6H 7D 8C 9S KH 2D", award);
        if (!spec.holds) player.press(ButtonAct::deal);
        player.press(ButtonAct::draw);
        player.await(ButtonAct::collect);
        return spec.holds ? stake : 2 * stake;
    }

    void nextDuringTheCount() {
        const Money staked = playStraight();
        player.press(ButtonAct::collect);
        player.await(ButtonAct::next);
        world.run(0.05);
        // What has reached the header so far. A win of 400 moves in twentieths, so this is a
        // multiple of 20, and after 0.05 seconds it must be neither nothing nor everything.
        const Money counted = player.shown() - (before - staked);
        must(counted > 0 && counted < straightWin && counted % 20 == 0, "the win isn't counted by twentieths");
        same(player.win(), straightWin - counted, "the win while it is counted");
        player.press(ButtonAct::next);
        // The brackets mean that DEAL is visible but takes no tap yet. The rest of the win must
        // still arrive, which endsWith() checks.
        same(player.buttons(), "(deal)", "NEXT during the count");
        world.run(1);
        endsWith(straightWin - staked, "NEXT during the count");
    }

    // Brings a double-up to the point where the player can decide. With seven cards he only needs
    // BIG and SMALL, with five he has to pick a card.
    void choose() {
        if (!spec.holds) return player.await(ButtonAct::big);
        // CONFIRM is grey until a card is picked, so await() would wait for it in vain.
        world.runUntil([&] { return player.buttons() == "(confirm)"; }, 60);
        // The first card is the dealer's and can't be picked.
        player.touchCard(0);
        same(player.buttons() + player.marked(), "(confirm)00000", "CONFIRM without a pick");
        // A second pick replaces the first, and touching the picked card again doesn't release it.
        // The last card has to be the pick, because doubleUp() compares it with the dealer's.
        for (const std::size_t place : {2, 4, 4}) player.touchCard(place);
        same(player.marked(), "00001", "the pick");
    }

    // held is the amount at stake. call counts only with seven cards, since with five the pick
    // from choose() is confirmed instead.
    void doubleUp(Money held, bool wins, ButtonAct call) {
        player.press(ButtonAct::doubleUp);
        choose();
        if (spec.holds) {
            const Node *dealer = labelled(world, langTranslate("dealercard")),
                       *others = labelled(world, langTranslate("pickhigher"));
            // The label must stand over the first card, with at most 10 between their middles.
            must(dealer && others && std::abs(middleOf(*dealer).x - spec.cards.front().x) < 10,
                 "the dealer's card isn't named");
            const Node* bets = labelled(world, langTranslate("totalbets"));
            must(bets && world.sees(world.written(held), within({middleOf(*bets).x, middleOf(*bets).y - 12, 290, 24})),
                 "another amount is shown as the one to be doubled");
        }
        // The picture of a thumb up stands for BIG, and that of a thumb down for SMALL. Each must lie on its button's
        // side.
        for (const auto& [hand, left] : {std::pair{poker::thumbDown, 0.}, {poker::thumbUp, 480.}})
            must(spec.holds || world.shows(hand.key, within({left, 0, 480, 640})), "the hands are exchanged");
        world.run(0.5);
        // With five cards the amount has moved to the label of the total bet, checked above, so
        // the panel is empty.
        same(player.win(), spec.holds ? 0 : held, "the panel's amount");
        visit.savePicture("choice");
        world.server.follow({.action = "playbonus", .outcome = wins ? "win" : "lose"});
        // The hand's own win has already made this sound, so it has to be forgotten before the
        // double-up is judged by it.
        world.heard.clear();
        player.press(spec.holds ? ButtonAct::confirm : call);
        player.await(wins ? ButtonAct::collect : ButtonAct::next);
        must(world.hears(spec.winSound) == wins, "a double-up sounds as if it had ended otherwise");
        world.run(0.5);
        same(player.win(), wins ? 2 * held : 0, "a double-up");

        if (!spec.holds) {  // the thumb for the other call must fade
            const auto faded = [&](const Picture& hand) {
                return world.find([&](Node& node) {
                    const auto* image = dynamic_cast<Image*>(&node);
                    return image && image->alpha() < 0.5 &&
                           image->texture() == assets.gameAssetsManager.texture(hand.key);
                }) != nullptr;
            };
            // After BIG the thumb down is faded and the thumb up isn't, after SMALL the other way
            // round.
            must(faded(poker::thumbDown) == (call == ButtonAct::big) &&
                     faded(poker::thumbUp) == (call == ButtonAct::small),
                 "the other hand is shown as the player's call");
        }

        // Faces that can't be read give no cards at all, and then the count fails instead of the
        // comparison below.
        const rules::Cards cards = rules::cardsNamed(player.faces()).value_or(rules::Cards{});
        must(cards.size() == (spec.holds ? 5 : 1), "a double-up shows " + player.faces());
        // The ace is the highest card against the dealer. For BIG and SMALL the plain rank counts,
        // which makes it the lowest.
        const auto height = [](rules::Card card) { return card.rank == 1 ? 14 : card.rank; };
        // A tie with the dealer is lost, and so is a seven, whichever call was made.
        const bool looksWon = spec.holds               ? height(cards[4]) > height(cards[0])
                              : call == ButtonAct::big ? cards[0].rank > 7
                                                       : cards[0].rank < 7;
        must(looksWon == wins, player.faces() + " contradicts the verdict");
    }

    // Two won doubles turn 400 into 800 and then 1600. In the second hand the 800 are lost again,
    // so only the stakes are missing at the end.
    void doubles() {
        const Money staked = playStraight();
        doubleUp(straightWin, true, ButtonAct::big);
        doubleUp(2 * straightWin, true, ButtonAct::small);
        visit.savePicture("doubled");
        collect(4 * straightWin - staked, "two doubles");

        playStraight();
        doubleUp(straightWin, true, ButtonAct::small);
        doubleUp(2 * straightWin, false, ButtonAct::big);
        lost("lost double");
        endsWith(-staked, "a lost double");
    }

    void prize() {
        const Money staked = playStraight("item");
        auto* item = world.find<jackpotprizeAnimation>();
        must(item != nullptr, "the item isn't shown");
        world.run(0.4);  // until the prize hides the game
        visit.savePicture("prize");
        // The item covers the game, so it has to be closed by its last child before the win can be
        // collected.
        player.tap(*item->children().back());
        collect(straightWin - staked, "a hand with an item");
    }

    // ---- failures

    void confirmMessage(const std::string& what) {
        // Half a second passes before and after the tap, so that the message has fully come before
        // it is tapped and has gone before the game is judged.
        must(world.runUntil([&] { return world.sees("OK"); }, 10), "no message reports " + what);
        world.run(0.5);
        must(world.tap("OK"), "the message about " + what + " can't be closed");
        world.run(0.5);
    }

    // Every request of a hand fails once, and then the same button sends it again.
    void failEach(standin::Script script, bool carriedOut) {
        // Presses a button twice: the first request fails, the second succeeds. The cards must be
        // settled before the request that the server really carries out, which is the first one if
        // carriedOut is set and otherwise the second.
        const auto fail = [&](std::string_view action, ButtonAct act, const std::string& cards = "") {
            player.await(act);
            const std::string buttons = player.buttons(), what = "a failed " + std::string(action);
            const Money shown = player.shown();
            const auto stack = [&] { world.server.follow({.action = std::string(action), .outcome = cards}); };
            if (carriedOut) stack();
            script.action = action;
            world.server.follow(script);
            player.press(act);
            confirmMessage(what);
            must(player.mayLeave(), what + " locks the player in");
            if (carriedOut) {
                // The server has already acted, so the player may only repeat the same request.
                // Another button would contradict what has happened there.
                for (const poker::PokerButton& key : spec.bar.keys)
                    must(player.offers(key.act) == (key.act == act), what + " leaves " + player.buttons());
            } else {
                // After a refusal nothing has happened: the buttons are as before, and the header
                // has got the stake back.
                same(player.buttons(), buttons, what);
                same(world.written(player.shown()), shown, what + ": the header");
                stack();
            }
            player.press(act);
        };
        // Does without begin(), because each press has to go through fail(), and therefore notes
        // the balance itself.
        const auto hand = [&] {
            before = player.balance();
            fail(spec.steps.front().action, ButtonAct::deal, "5S 6H 7D 8C 9S KH 2D");
            // A second stake is paid with the same request. It names no cards, as the first one
            // has settled all seven.
            if (!spec.holds) fail(spec.steps.front().action, ButtonAct::deal);
            fail(spec.draw, ButtonAct::draw, "plain");
            const Money staked = spec.holds ? stake : 2 * stake;
            won(staked, straightWin, 6, spec.holds ? "5S 6H 7D 8C 9S" : "5S 6H 7D 8C 9S (KH) (2D)");
            return staked;
        };
        const Money staked = hand();
        fail("collectmatch", ButtonAct::collect);
        endsWith(straightWin - staked, "a hand of failures");

        hand();
        // The straight is now staked instead of collected: it becomes 800, less the stakes of this
        // hand, which are those of the first.
        fail("initbonus", ButtonAct::doubleUp);
        choose();
        fail("playbonus", spec.holds ? ButtonAct::confirm : ButtonAct::big, "win");
        fail("collectmatch", ButtonAct::collect);
        endsWith(2 * straightWin - staked, "a double-up of failures");
    }

    void refusals() { failEach({.status = "error", .error = "unexpected_error"}, false); }
    // The reply claims success but lacks the hand, so the client can't use it although the server
    // has dealt, drawn or paid.
    void unreadableReplies() { failEach({.body = R"({"status": "ok"})"}, true); }

    void returnInMidHand() {
        begin("5S 6H 7D 8C 9S KH 2D");
        player.await(ButtonAct::draw);
        backToLobby();
        world.run(10);
        player.enter();
        // Five cards win 400 for a stake of 100, which leaves three stakes. With seven only one
        // DEAL was paid, so the straight wins 200 and one stake is left.
        endsWith(spec.holds ? 3 * stake : stake, "a hand that was left");
    }

    void lastMoney() {
        // Leaves exactly one stake: enough for one DEAL and for nothing after it.
        world.server.transact("mira", {"withdrawal", player.balance() - stake, world.walletOf(spec.id)});
        must(world.runUntil([&] { return player.shown() == stake; }, 60), "the new balance doesn't reach the game");
        // The withdrawal may be announced or not, but a message would cover the buttons.
        if (world.sees("OK")) confirmMessage("a withdrawal");
        const auto refusedByItself = [&] {
            player.await(ButtonAct::deal);
            const std::string buttons = player.buttons();
            player.press(ButtonAct::deal);
            // Looked for without any waiting, because the client has to refuse by itself and not
            // after asking the server.
            must(world.sees(langTranslate("insufficientfunds")), "it deals without money");
            confirmMessage("the lack of money");
            same(player.buttons(), buttons, "a deal without money");
        };
        begin("2S 4H 7D 9C JS KH 3D 5C 8H TD");
        player.await(ButtonAct::draw);
        headerShows(-stake, "the last stake");
        if (!spec.holds) {
            refusedByItself();
            world.server.transact("mira", {"topup", stake, world.walletOf(spec.id)});
            confirmMessage("a top-up");
            player.press(ButtonAct::deal);
            player.await(ButtonAct::draw);
            // The player had 100, got 100 and has paid 200. That is 100 less than before the hand,
            // just as after the first stake.
            headerShows(-stake, "cards that a top-up has paid");
        }
        player.press(ButtonAct::draw);
        player.press(ButtonAct::next);
        refusedByItself();
        endsWith(-stake, "the last hand");
    }

    // ---- five cards

    void fiveCards() {
        // The last five cards replace the first five, as none of those is held. The award is an
        // item, which a lost hand must not show.
        begin("2S 4H 7D 9C TS 3H 5D 8C JS KH", "item");
        same(player.buttons(), "(deal)", "a deal");
        player.press(ButtonAct::draw);
        player.await(ButtonAct::next);
        same(player.faces(), "(3H) (5D) (8C) (JS) (KH)", "a lost hand");
        must(!world.find<jackpotprizeAnimation>(), "a lost hand brings an item");
        lost("lost");
        endsWith(-stake, "a lost hand");

        begin("TH JH QH KH AH");
        player.press(ButtonAct::draw);
        // Everything is held, so the cards stay visible while the reply is awaited.
        same(player.faces() + player.marked(), "TH JH QH KH AH11111", "a hand that is all held");
        won(stake, 800 * stake, 1, "TH JH QH KH AH");
        collect(799 * stake, "a royal flush");

        // The server suggests the two queens, which pay as they are. The player lets one go and
        // keeps a three, and draws 3D, 9H and 3S into the places 1, 3 and 4: three threes, which
        // pay three stakes.
        begin("3C QS QH 8D 4S 3D 9H 3S");
        player.await(ButtonAct::draw);
        same(player.marked(), "01100", "the suggestion");
        must(payTable().litRow() == 9, "the dealt pair isn't lit");
        world.run(0.3);  // a suggested card first takes no touch
        player.touchCard(1);
        player.touchCard(0);
        visit.savePicture("held");
        player.press(ButtonAct::draw);
        // After DRAW a touch must no longer change what is held.
        player.touchCard(3);
        same(player.faces() + player.marked(), "3C - QH - -10100", "a draw");
        won(stake, 3 * stake, 7, "3C 3D (QH) (9H) 3S");
        visit.savePicture("won");
        visit.drawnWithin(40);
        collect(2 * stake, "a changed suggestion");
    }

    // ---- seven cards

    void sevenCards() {
        // A pair of jacks is dealt, and it wins nothing in this game.
        begin("JS JH 2D 4C 7S 9H KD");
        player.press(ButtonAct::draw);
        player.await(ButtonAct::next);
        same(player.faces(), "(JS) (JH) (2D) (4C) (7S) (9H) (KD)", "a lost hand");
        lost("lost");
        endsWith(-stake, "a lost hand");

        // What each stake opens: three cards, then five, then six. The seventh comes with DRAW or
        // with a fourth stake.
        const char* open[] = {"KS 2H KD - - - -", "KS 2H KD 9C KH - -", "KS 2H KD 9C KH 4S -"};
        // With one to three stakes the hand ends with DRAW, but the fourth DEAL ends it by itself,
        // so there are at most three steps at which DRAW is awaited.
        for (Money paid = 1; paid <= 4; ++paid) {
            begin("KS 2H KD 9C KH 4S 9D");
            for (Money step = 1; step <= std::min<Money>(paid, 3); ++step) {
                player.await(ButtonAct::draw);
                same(player.faces(), open[step - 1], "a step");
                // Each further stake raises the whole table: 25000, then 50000, then 75000 in the
                // top row.
                same(topPay(), 250 * step * stake, "the top row at a step");
                judgeBonuses(stake, step);
                headerShows(-step * stake, "a step");
                if (paid == 3) visit.savePicture("step");
                player.press(step < paid ? ButtonAct::deal : ButtonAct::draw);
                same(player.buttons(), "(draw) (deal)", "a further deal");
            }
            // Three kings and two nines pay five times what was staked. The bonus is promised for
            // another rank, so nothing is added.
            won(paid * stake, 5 * paid * stake, 4, "KS (2H) KD 9C KH (4S) 9D");
            visit.savePicture("won");
            visit.drawnWithin(40);
            collect(4 * paid * stake, "a full house of another rank");
        }

        // Thirteen taps go once round the ranks, and four more lead to 10, the rank of the hand in
        // bonus().
        for (int i = 0; i < 13 + 4; ++i) player.tap(*player.bar().fulBtn);
        same(player.bar().fulBtn->label(), langTranslate("ful") + " = 10", "FUL");
        bonus(stake, 2);
        // Two steps down lead from 100 to 10, and two steps up afterwards restore the stake for
        // the following sections.
        for (int i = 0; i < 2; ++i) player.tap(*player.bar().selector->minusBtn);
        bonus(10, 1);
        for (int i = 0; i < 2; ++i) player.tap(*player.bar().selector->plusBtn);
    }

    // each is the single stake and paid the number of stakes. Two stakes of 100 win 1000 and a
    // bonus of 800, so the player gains 1800 - 200 = 1600.
    void bonus(Money each, Money paid) {
        const Money plain = 5 * each * paid, extra = 4 * each * paid;
        begin("TS TH TD 9C 9H 4S 2D");
        // begin() has already paid the first stake.
        for (Money step = 1; step < paid; ++step) player.press(ButtonAct::deal);
        player.press(ButtonAct::draw);
        must(world.runUntil([&] { return world.find<jackpotAnimation>(); }, 10), "the bonus isn't shown");
        // Stops just before the bonus moves to the panel: until then the two amounts are shown
        // apart, and both buttons are grey. won() then waits for the sum.
        world.run(4.9);
        visit.savePicture("bonus");
        same(TablePlayer::textsIn(*world.find<jackpotAnimation>()).at(0), extra, "the bonus before it moves");
        same(player.win(), plain, "the result before the bonus moves");
        same(player.buttons(), "(double) (collect)", "a bonus");
        won(each * paid, plain + extra, 4, "TS TH TD 9C 9H (4S) (2D)");
        judgeBonuses(each, paid);
        collect(plain + extra - each * paid, "a bonus");
    }

    // The order counts: player is built from world, and spec refers to the one that player holds.
    Visit& visit;
    World& world;
    PokerPlayer player;
    const poker::PokerSpec& spec;
    Money before = 0;      // the player's balance before the hand
    Json pays, bonusPays;  // from the server's reply to the init
};

}  // namespace

void visitPoker(Visit& visit) {
    visit.login();
    PokerVisit(visit).run();
}
