/*
 * Lays the thirteen cards of the client's player in rows of 3, 5 and 5, and checks the rows,
 * names, seals and marks that the client shows. A move is first tried with two rows exchanged and
 * then laid as given, with arrange moving the cards and judgeNames checking each arrangement. At
 * the end, the expected results are worked out from the cards of all players by the rules and
 * compared with the screen. Cards are passed around as one list in the order front, middle, back,
 * so the offsets 0, 3 and 8 hold throughout.
 */
#include "client/widget/multiplayer/Racks.h"
#include "rules/cards/thirteen.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::p2p_13cards_multiplayer_tour {

class ThirteenVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    // First tries to lay the middle row and the back row in each other's place, which isn't allowed.
    void move(const Json& move) override {
        // Needs all thirteen cards. The rotation exchanges places 3 to 7 with 8 to 12, and since
        // both rows have five cards, the same rotation further down restores the wanted order.
        auto wanted = namesIn(move.at("cards"));
        std::rotate(wanted.begin() + 3, wanted.begin() + 8, wanted.end());
        arrange(wanted);
        world.run(0.2);
        judgeNames(wanted);
        must(!tryToPress(translate("lay")), "a middle that beats the back can be laid");
        std::rotate(wanted.begin() + 3, wanted.begin() + 8, wanted.end());
        arrange(wanted);
        world.run(0.2);
        judgeNames(wanted);
        press(translate("lay"));
    }

    // Moves the cards of the front row by drags, the rest by taps.
    void arrange(const std::vector<std::string>& wanted) {
        const Racks& racks = *world.find<Racks>();
        // Each step swaps the wanted card into place i and never disturbs the places before it.
        // With A, B, C to become C, A, B, the first step swaps A and C to give C, B, A, and the
        // second swaps B and A. The cards are read from the racks anew at each step, as earlier
        // swaps have moved them.
        for (std::size_t i = 0; i < wanted.size(); ++i) {
            if (racks.cards()[i] == wanted[i]) continue;
            const Point from = racks.spotOf(wanted[i]), to = racks.spotOf(racks.cards()[i]);
            i < 3 ? drag(from, to) : (tapAt(from), tapAt(to));
        }
        must(racks.cards() == wanted, "the player's cards don't change places");
    }

    void drag(Point from, Point to) {
        world.stage.press(from);
        world.run(0.05);
        world.stage.move(to);
        world.run(0.05);
        world.stage.release();
        world.run(0.05);
    }

    void judgeOthersMove() override { judge(); }
    void judge() override { judgeCards(); }
    void judgeEnd() override {
        judgeCards();
        // The cards are judged at once, but the seals and the marks for all rows only after 4.8
        // seconds more.
        world.run(4.8);
        visit.savePicture("rows");
        judgeSeals();
        judgeSweeps();
    }

    // A seal beside each row must show what it has won from the others.
    void judgeSeals() {
        const auto cardsAt = [](const Json& player) { return cardsOf(namesIn(player.at("cards"))); };
        const Json& players = table().at("match").at("players");
        for (const Json& player : players)
            for (int row = 0; row < rules::thirteen::rows; ++row) {
                // The player is among the others too, so this relies on a row that is compared
                // with itself counting 0. Results of 1, 1 and -1 add up to 1, which is written
                // "+1", while 0 gets no sign and the even seal.
                int won = 0;
                for (const Json& other : players)
                    won += rules::thirteen::compared(cardsAt(player), cardsAt(other), row);
                // The seal is looked for from the middle card of the row, number 1 of three or
                // number 2 of five.
                const Node& card = *find(rowsOf(player)[std::size_t(row)][row == 0 ? 1 : 2]);
                const std::string sum = (won > 0 ? "+" : "") + std::to_string(won);
                must(world.sees(sum, near(card, {145, 26})), "row " + std::to_string(row + 1) + " of seat " +
                                                                 player.at("seatindex").dump() + " isn't sealed with " +
                                                                 sum);
                must(shows(won > 0   ? "seal/won"
                           : won < 0 ? "seal/lost"
                                     : "seal/even",
                           near(card, {145, 26})),
                     "the seal of " + sum + " has the wrong picture");
            }
    }

    // If the client's player wins all rows against another player, or loses them all, this must stand below that other
    // player's rows.
    void judgeSweeps() {
        const Json& players = table().at("match").at("players");
        const auto cardsAt = [](const Json& player) { return cardsOf(namesIn(player.at("cards"))); };
        const Json& own = entryOf(players, table().at("seatindex"));
        for (const Json& player : players) {
            if (player == own) continue;
            // The text is due only if the score is larger than the number of rows, whichever side
            // has won. With three rows, 6 or -6 calls for it, but 3 doesn't. The comparison with
            // must works both ways, so a text that stands there without reason fails as well.
            const int score = rules::thirteen::score(cardsAt(own), cardsAt(player));
            const Node& card = *find(rowsOf(player)[1][2]);
            must(showsColoured(translate("allrows"), score, near(card, {60, 125})) ==
                     (std::abs(score) > rules::thirteen::rows),
                 "seat " + player.at("seatindex").dump() +
                     " is marked as beaten in all rows and isn't, or the other way round");
        }
    }

    void judgeResult() override { mustSeeAllCards(); }

    // Gives the names of the cards' pictures, cut at places 3 and 8. A list with fewer than eight
    // cards would be read past its end.
    static std::array<Names, 3> rowsOf(const Json& player) {
        const Names cards = cardsIn(player.at("cards"));
        return {Names(cards.begin(), cards.begin() + 3), Names(cards.begin() + 3, cards.begin() + 8),
                Names(cards.begin() + 8, cards.end())};
    }

    // Below each row that the player lays, the name of its hand must stand, in red if the row beats the next one, which
    // isn't allowed.
    void judgeNames(const std::vector<std::string>& cards) const {
        for (const auto& [first, count] : {std::pair{0, 3}, {3, 5}, {8, 5}}) {
            const std::vector<std::string> row(cards.begin() + first, cards.begin() + first + count);
            const int number = first == 0 ? 0 : first == 3 ? 1 : 2;
            // The back row has no next one, so number < 2 must be tested first, or strengthIn
            // would be asked for a fourth row. Rows of equal strength aren't wrong.
            const bool wrong = number < 2 && rules::thirteen::strengthIn(cardsOf(cards), number) >
                                                 rules::thirteen::strengthIn(cardsOf(cards), number + 1);
            const Where below = near(*find(cardPicture(row[std::size_t(count / 2)])), {30, 76});
            const auto isName = [&](Node& node) {
                const auto* text = dynamic_cast<Text*>(&node);
                // Tells red from the usual colour by the second lowest byte, which is green in
                // 0xRRGGBB: 0xff4040 gives 0x40, below 0xb0, and counts as red, while 0xffffff
                // gives 0xff and doesn't.
                return text && text->text() == nameOfHand(cardsOf(row)) &&
                       ((std::uint32_t(text->style().colour) >> 8 & 0xff) < 0xb0) == wrong;
            };
            must(world.find(isName, below), "a row with " + row[0] + " isn't named, or in another colour");
        }
    }

    void judgeCards() {
        const bool over = table().at("status") != "playing";
        for (const Json& player : table().at("match").at("players")) {
            const Json& seat = player.at("seatindex");
            // Known cards lie in the racks during play and before their seat afterwards. For a
            // player whose cards are hidden, the text and the full brightness of the card backs
            // must both agree with whether he has laid.
            if (player.contains("cards"))
                for (const Names& row : rowsOf(player))
                    mustLie(row, over ? before(seat) : in(*world.find<Racks>()), "of seat " + seat.dump());
            else
                must(world.sees(translate("ready"), before(seat)) == (player.at("laid") == true) &&
                         (find(cardBack.key, before(seat))->parent()->tone().brightness == 0) ==
                             (player.at("laid") == true),
                     "seat " + seat.dump() + " isn't as ready as it looks");
        }
    }
};

void visit(Visit& visit) { ThirteenVisit(visit).play(); }

}  // namespace multiplayer::p2p_13cards_multiplayer_tour
