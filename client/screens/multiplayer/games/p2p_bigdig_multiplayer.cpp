#include "client/screens/multiplayer/ClimbingTable.h"
#include "rules/cards/bigTwo.h"

namespace multiplayer {

class p2p_bigdig_Game : public ClimbingTable {
public:
    explicit p2p_bigdig_Game(const HostSpec& spec)
        : ClimbingTable(spec, {.top = {572, 478}, .width = 740, .pitch = 54}) {
        barMiddle = {572, 412};
        ownIncomeAt = {832, 396};
        putCentred(beneath, "logo", {320, 110}, {480, 268}).alpha(0.55);
    }

private:
    // By place: where its cards are laid, and where the number of those that it holds stands.
    static constexpr Spot laidAt[] = {{480, 322}, {670, 250}, {480, 168}, {290, 250}};
    static constexpr Spot heldAt[] = {{}, {858, 344}, {612, 48}, {102, 344}};

    void show(const std::string& event, const Json& data) override {
        hand.show(namesIn(field(entryOf(field(match(), "players"), mySeatIndex()), "cards")));
        for (const Json& player : listOf(field(match(), "players")))
            showPlayer(player, event == "broadcast_play" && field(player, "seatindex") == field(data, "seatindex"));
        if (event == "broadcast_play") playSound(sfx::play);
        if (event != "send_cards") return;
        hand.select({});
        hand.deal(centre());
        playSound(sfx::deal);
    }

    void showPlayer(const Json& player, bool justPlayed) {
        const int seatindex = int(numberOf(field(player, "seatindex")));
        const std::size_t place = seats.placeOf(seatindex);
        const auto laid = namesIn(field(player, "laid")), held = namesIn(field(player, "cards"));
        if (place > 0 && !held.empty()) {
            putCards(middle, held, {laidAt[place].x, laidAt[place].y}, 0.5, 14);
            return;
        }
        if (place > 0) {
            putCards(middle, {""}, heldAt[place], 0.42, 0);
            putWords(middle, textOf(field(player, "count")), heldAt[place], 44, 30);
        }
        if (laid.empty() && player.contains("laid")) putTag(middle, translate("pass"), laidAt[place]);
        Node& cards = putCards(middle, laid, laidAt[place], 0.66, 28);
        if (justPlayed) flyIn(cards, place == 0 ? Spot{572, 550} : heldAt[place]);
    }

    rules::bigTwo::Trick trick() const {
        return {cardsOf(namesIn(field(table(), "legal", "last"))), flagOf(field(table(), "legal", "first"))};
    }

    void offer(const Json&) override {
        std::vector<Names> hints;
        for (const rules::Cards& play : rules::bigTwo::legalPlays(cardsOf(hand.cards()), trick())) {
            Names& names = hints.emplace_back();
            for (const rules::Card card : play) names.push_back(nameOf(card));
        }
        offerPlay(!trick().last.empty(), std::move(hints));
    }

    bool mayLay(const Names& cards) const override { return trick().allows(cardsOf(cards)); }
};

extern const TableMaker p2p_bigdig_multiplayer = tableOf<p2p_bigdig_Game>;

}  // namespace multiplayer
