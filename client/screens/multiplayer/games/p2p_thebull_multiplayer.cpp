#include "client/screens/multiplayer/BankTable.h"
#include "records/Bulls.h"

#include <algorithm>

namespace multiplayer {

class thebull_Game : public BankTable {
public:
    explicit thebull_Game(const HostSpec& spec) : BankTable(spec, betsAt, 6) {}

private:
    // By place.
    static constexpr Spot betsAt[] = {{104, 540}, {864, 372}, {864, 156}, {636, 40}, {96, 156}, {96, 372}};
    static constexpr Spot handsAt[] = {{480, 540}, {688, 400}, {688, 208}, {480, 130}, {272, 208}, {272, 400}};

    std::string pictureOf(const Json& bettor) const override {
        const Money stake = std::max<Money>(1, numberOf(field(table(), "stake")));
        return "bet/" + std::to_string(numberOf(field(bettor, "bettotal")) / stake);
    }

    // He bets where his hand will lie; what he may press while it does stands beside it.
    void show(const std::string& event, const Json& data) override {
        barMiddle = playedFor() ? Spot{780, 548} : Spot{480, 548};
        BankTable::show(event, data);
    }

    void offer(const Json& legal) override {
        putAmounts(legal, 0, [this](Money amount) { move({{"bet", amount}}); });
    }

    // The bank's hand is turned first, and then one after the other meets it.
    void showOpen(bool fresh) override {
        auto players = listOf(field(match(), "players")).get<std::vector<Json>>();
        std::ranges::rotate(players, std::ranges::find_if(players, [this](const Json& player) {
                                return field(player, "seatindex") == banker();
                            }));
        for (double order = 0; const Json& player : players) {
            if (fresh) {
                const double openedAfter = 1.2 + 0.65 * order;
                const auto [at, scale, pitch] = handOf(player);
                dealCovered(middle, 5, at, scale, pitch, centre(), 0.12 * order, openedAfter,
                            [this, player] { putHand(player); });
                if (order > 0) settle(player, openedAfter + 0.4);
            } else {
                putHand(player);
            }
            ++order;
        }
    }

    struct Row {
        Spot at;
        double scale, pitch;
    };
    Row handOf(const Json& player) const {
        const std::size_t place = seats.placeOf(int(numberOf(field(player, "seatindex"))));
        return {handsAt[place], place == 0 ? 0.9 : 0.64, place == 0 ? 54. : 26.};
    }

    // The two cards that make the bull stand out, and a hand that has lost is dark.
    void putHand(const Json& player) {
        const auto [at, scale, pitch] = handOf(player);
        const int bull = int(numberOf(field(player, "bull")));
        Node& cards = putCards(middle, namesIn(field(player, "cards")), at, scale, pitch);
        for (std::size_t card = 3; bull > 0 && card < cards.children().size(); ++card)
            cards.children()[card]->y(cards.children()[card]->y() - 14 * scale);
        if (numberOf(field(player, "factor")) < 0) cards.tone({.brightness = -0.3f});
        putCentred(middle, bullRibbon(bull), bullRibbonSize, {at.x, at.y + 52 * scale});
    }
};

extern const TableMaker p2p_thebull_multiplayer = tableOf<thebull_Game>;

}  // namespace multiplayer
