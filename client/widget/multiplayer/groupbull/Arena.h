// The middle of the table in the card game group bull: the zones on which players bet, and the hands of cards that
// decide about the bets.
#pragma once

#include "client/Fields.h"
#include "client/widget/multiplayer/tableParts.h"
#include "engine/motion/Signal.h"
#include "records/multiplayer/MessageNames.h"

#include <array>

namespace multiplayer::groupbull {

constexpr std::size_t chips = 6;
constexpr Extent chipSize{76, 76};
constexpr Spot bankAt{320, 62};

Spot chipAt(std::size_t chip);  // the place of a chip in the tray
std::string chipPicture(std::size_t chip);

struct Zone {
    Money total = 0, own = 0;
    void read(const Fields& fields) { fields("total", total)("own", own); }
};

struct Hand {
    Names cards;
    int bull = 0, factor = 0;  // `factor`: how many times its amount a bet on the zone wins; below 0: loses
    void read(const Fields& fields) { fields("cards", cards)("bull", bull)("factor", factor); }
};

class groupbull_BetContainer : public Node {
public:
    groupbull_BetContainer();

    Signal<std::size_t> bet;

    // Shows all bets. New bets fly in as chips.
    void update(const std::array<Zone, zones>& bets, const std::array<Money, chips>& stakes, Spot from);
    void removeBets();

private:
    Node *heaps = nullptr, *amounts = nullptr;
    std::array<Money, zones> laid{};
};

class groupbull_CardContainer : public Node {
public:
    static constexpr double seconds = 3.6;

    // Deals the hands and turns them. The last one belongs to the bank, and is turned first. `forBank`: the player
    // holds the bank, and so loses what a zone wins.
    void deal(const std::vector<Hand>& hands, bool forBank);

private:
    void turn(const Hand& hand, Spot at, double scale);
    void showVerdict(Node& lights, std::size_t zone, int factor, bool forBank);
};

}  // namespace multiplayer::groupbull
