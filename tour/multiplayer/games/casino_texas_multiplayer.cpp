/*
 * Plays Texas hold'em through the client's screen and checks board, hands, bets, marks and sounds
 * against the server's table. Before a bet is made by the base class, move() tries out a higher
 * raise and takes it back. judge() works out the name of each visible hand from the player's cards
 * and the board; at the end judgeWinners() works out which cards made the winning hands and
 * compares their brightness.
 */
#include "rules/cards/poker.h"
#include "tour/multiplayer/BettingVisit.h"
#include "tour/reading.h"

namespace multiplayer::casino_texas_multiplayer_tour {

class TexasVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    // The player looks at a higher raise first. The tap must count even if somebody joins the table while the finger is
    // down.
    void move(const Json& move) override {
        // A copy, since the table changes when another player joins below.
        const Json legal = table().at("legal");
        // One step above the least raise: with minraise 20 and stake 10 it is 30. If that isn't
        // below maxraise, the trial is left out.
        const Money more = legal.at("minraise").get<Money>() + table().at("stake").get<Money>();
        if (more < legal.at("maxraise")) {
            world.stage.press(middleOf(*labelled(world, "+")));
            world.run(0.05);
            // The join has to fall between press and release. It is staged once in a visit; later
            // trials are plain taps.
            if (!std::exchange(joined, true)) watchAnotherJoin();
            world.stage.release();
            world.run(0.1);
            must(world.sees(nameOfRaise(more)), "a raise can't be chosen");
            // Takes the step back, so that the real move starts from the least raise again.
            press("−");
        }
        BettingVisit::move(move);
    }

    std::string soundOf(const News& one, const Json& before) const override {
        if (one.event == news::fold) return std::string(sfx::play);
        const auto pot = [](const Json& table) { return numberOf(field(table, "match", "pot")); };
        // The news of a bet covers checks too, and the pot tells them apart: from 60 to 80 is
        // "bet", from 60 to 60 is "check". The parameter hides the method before() here.
        return one.event != news::bet ? "" : pot(one.table()) > pot(before) ? "bet" : "check";
    }

    void judgeOthersMove() override { judge(); }
    void judge() override {
        const Json& match = table().at("match");
        std::string board;
        double x = 0;
        for (const std::string& card : namesIn(match.at("cards"))) {
            const Node* shown = find(cardPicture(card), within({300, 240, 360, 120}));
            // Each card must lie to the right of the one before, so the order is checked as well.
            must(shown && middleOf(*shown).x > x, card + " isn't shown on the board, or in the wrong place");
            x = middleOf(*shown).x;
            board += card + " ";
        }
        for (const Json& player : match.at("players")) {
            const Where his = before(player.at("seatindex"));
            const std::string whose = "of seat " + player.at("seatindex").dump();
            mustLie(cardsIn(field(player, "cards")), his, whose);
            std::string own = board;
            for (const std::string& card : namesIn(field(player, "cards"))) own += card + " ";
            // If nothing was added to the board, the player's cards aren't known, and no name can
            // be expected.
            if (own == board || player.at("folded") == true) continue;
            must(world.sees(nameOfHand(*rules::cardsNamed(own)), his), "the hand " + whose + " isn't named there");
        }
        judgeBets();
        judgeMarks(match);
    }

    std::string stakeWords() const override {
        const Money stake = table().at("stake");
        return translate("stake") + " " + world.written(stake) + " / " + world.written(2 * stake);
    }

    void judgeMarks(const Json& match) const {
        must(shows("dealer", at(match.at("dseatindex"))), "another player is marked as the dealer");
        // The order of the seats gives the number: the first has blind/1, the second blind/2.
        for (int number = 1; const Json& seat : match.at("blinds"))
            must(shows("blind/" + std::to_string(number++), at(seat)), "another player is marked to have set a blind");
    }

    void judgeEnd() override {
        judge();
        judgeWinners();
    }

    // Only the cards that have won may stay bright.
    void judgeWinners() const {
        const Json& match = table().at("match");
        const Names board = namesIn(match.at("cards"));
        Names shown = board, winning;
        for (const Json& player : match.at("players")) {
            Names names = namesIn(field(player, "cards"));
            shown.insert(shown.end(), names.begin(), names.end());
            const Json& income = field(entryOf(table().at("incomes"), player.at("seatindex")), "income");
            // Skips those who won nothing, whose cards are unknown, or who won before the board
            // was complete.
            if (numberOf(income) <= 0 || names.empty() || board.size() < 5) continue;
            // Names and cards must keep the same order, because makers[i] is read back as
            // names[i].
            names.insert(names.end(), board.begin(), board.end());
            const rules::Cards cards = cardsOf(names);
            const auto makers = rules::poker::placesOfHand(cards, rules::poker::handOf(cards));
            for (std::size_t i = 0; i < cards.size(); ++i)
                if (makers[i]) winning.push_back(names[i]);
        }
        // Without a hand that won by its cards there is nothing to compare, and brightness isn't
        // checked.
        if (winning.empty()) return;
        for (const std::string& name : shown)
            if (const Node* card = find(cardPicture(name)))
                must((card->tone().brightness < 0) == (std::ranges::count(winning, name) == 0),
                     name + " looks as if it had lost and has won, or the other way round");
    }
    void judgeResult() override { mustSeeAllCards(); }

    void watchAnotherJoin() {
        // Counted before the other player is seated, as the check needs the old number.
        const std::size_t seats = table().at("seats").size();
        seatAnother(table().at("tableid"), table().at("stake"));
        must(table().at("seats").size() > seats, "the player doesn't see another one join");
    }

    bool joined = false;
};

void visit(Visit& visit) { TexasVisit(visit).play(); }

}  // namespace multiplayer::casino_texas_multiplayer_tour
