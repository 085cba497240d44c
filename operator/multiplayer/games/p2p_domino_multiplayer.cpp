// Domino poker. Its moves are those of any `PokerRound`.
#include "operator/multiplayer/dominoes.h"
#include "operator/multiplayer/PokerRound.h"
#include "rules/domino/qiuQiu.h"

namespace standin::multiplayer::p2p_domino_multiplayer {
namespace domino = ::rules::domino;

// All four tiles are dealt at the start, but the last one counts only after the first street.
// Strength, chances and views therefore take their tiles from `heldBy` and not from `hands`.
class QiuQiu : public PokerRound {
public:
    explicit QiuQiu(const Deal& deal) : PokerRound(deal, 2, deal.stake) {}

private:
    void begin() override {
        hands = dealTiles(deal, 4);
        // Everybody pays the stake into the pot before the first street opens.
        for (int player = 0; player < deal.count(); ++player) betting.post(player, deal.stake);
        betting.openStreet(after(button), leastBet);
        addEvent(news::begin);
    }

    // Nothing is dealt here; clients only learn that `heldBy` now gives four tiles instead of
    // three.
    void dealStreet() override { addEvent(news::cards); }

    domino::Tiles heldBy(int player) const {
        const domino::Tiles& all = hands[std::size_t(player)];
        return street == 0 ? domino::Tiles(all.begin(), all.end() - 1) : domino::bestOf(all);
    }

    int strengthOf(int player) const override { return domino::qiuQiuStrength(heldBy(player)); }

    double winChanceOf(int player) const override {
        const domino::Tiles tiles = heldBy(player);
        if (street > 0 && domino::bonusOf(tiles) != domino::Bonus::normal) return 1;
        int higher = 0;
        for (const domino::Tiles& arrangement : domino::arrangements(tiles))
            higher = std::max(higher, domino::setsOf(arrangement)[0]);
        if (street == 0) return higher / 12.;
        // The best first set decides: an 8 gives 8 / 18 = 0.44. With a 9 the second set counts
        // too, from 0.55 for a 0 up to 0.55 + 0.45 = 1 for another 9.
        return higher == 9 ? 0.55 + domino::setsOf(tiles)[1] / 20. : higher / 18.;
    }

    Json view(int player) const override {
        Json view = bettingView();
        for (int each = 0; Json & one : view.at("players")) {
            // The count comes from `heldBy` too, so players see three tiles in the first street.
            one["count"] = heldBy(each).size();
            if (each == player || shows(each)) one["cards"] = namesOf(heldBy(each));
            ++each;
        }
        return view;
    }

    std::vector<domino::Tiles> hands;
};

Rules rules() { return {.deal = roundOf<QiuQiu>, .least = 2, .choosesSeat = true}; }
}  // namespace standin::multiplayer::p2p_domino_multiplayer
