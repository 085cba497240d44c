#include "client/screens/multiplayer/ClimbingTable.h"
#include "client/widget/multiplayer/examples.h"
#include "rules/cards/bigTwo.h"

namespace multiplayer {

class p2p_bigdig_Game : public ClimbingTable {
public:
    explicit p2p_bigdig_Game(const MultiplayerSpec& spec)
        : ClimbingTable(spec, {.top = {572, 478}, .width = 740, .pitch = 54}) {
        barMiddle = {480, 412};
        putCentred(beneath, "logo", {320, 110}, {480, 268}).alpha(0.55);
    }

private:
    void putOnEmptyTable(Node& into) override {
        putFan(into, cardPictures({"3D", "2D", "2C", "2H", "2S"}), {60, 84}, {480, 342});
    }
    double putGuide(Node& panel, const Area& room) override { return putPokerHands(panel, room); }

    // For each seat, the player's own first: where a player's cards are laid, and where the number of his other cards
    // is shown.
    static constexpr Spot laidAt[] = {{480, 322}, {670, 250}, {480, 168}, {290, 250}};
    static constexpr Spot heldAt[] = {{}, {858, 344}, {612, 48}, {102, 344}};

    struct Player {
        Names cards;                // only the cards that this client's player may see
        std::optional<Names> laid;  // the last play in this trick; no cards: the player has passed
        int count = 0;
        void read(const Fields& fields) { fields("cards", cards)("laid", laid)("count", count); }
    };
    BySeat<Player> players;
    rules::bigTwo::Trick trick;  // the cards that the player must beat

    void read(const Fields& match, const Fields& legal, const Fields&) override {
        Names last;
        match("players", players);
        legal("last", last)("first", trick.first);
        trick.last = cardsOf(last);
    }

    void showSettlement() override {
        // The result is shown in place of the hand if the player has laid all cards, and otherwise beside the hand.
        ownIncomeAt = hand.cards().empty() ? Spot{480, 548} : Spot{104, 440};
        ClimbingTable::showSettlement();
    }

    void show(const Event& event) override {
        hand.show(entryOf(players, mySeatIndex()).cards);
        for (const auto& [seatindex, player] : players)
            showPlayer(player, seats.placeOf(seatindex), event == news::play && event.seat == seatindex);
        if (event == news::play) playSound(sfx::play);
        if (event != news::cards) return;
        hand.select({});
        hand.deal(centre());
        playSound(sfx::deal);
    }

    void showPlayer(const Player& player, std::size_t place, bool justPlayed) {
        if (place > 0 && !player.cards.empty()) {
            putCards(middle, player.cards, laidAt[place], 0.5, 14);
            return;
        }
        if (place > 0) {
            putCards(middle, {""}, heldAt[place], 0.42, 0);
            putWords(middle, std::to_string(player.count), heldAt[place], 44, 30);
        }
        if (!player.laid) return;
        if (player.laid->empty()) putTag(middle, translate("pass"), laidAt[place]);
        Node& cards = putCards(middle, *player.laid, laidAt[place], 0.66, 28);
        if (justPlayed) flyIn(cards, place == 0 ? Spot{572, 550} : heldAt[place]);
    }

    void offer() override {
        std::vector<Names> hints;
        for (const rules::Cards& play : rules::bigTwo::legalPlays(cardsOf(hand.cards()), trick)) {
            Names& names = hints.emplace_back();
            for (const rules::Card card : play) names.push_back(nameOf(card));
        }
        offerPlay(!trick.last.empty(), std::move(hints));
    }

    bool mayLay(const Names& cards) const override { return trick.allows(cardsOf(cards)); }
};

extern const TableMaker p2p_bigdig_multiplayer = tableOf<p2p_bigdig_Game>;

}  // namespace multiplayer
