#include "client/screens/multiplayer/BettingTable.h"
#include "engine/ui/Slider.h"
#include "rules/cards/poker.h"

#include <algorithm>

namespace multiplayer {

class texas_Game : public BettingTable {
public:
    explicit texas_Game(const HostSpec& spec) : BettingTable(spec) {
        barMiddle = {480, 602};
        infoAt = {480, 374};
        ownIncomeAt = {720, 540};
        incomesAt = 50;
    }

private:
    static constexpr Spot potAt{480, 230}, boardAt{342, 300}, dealtFrom{480, 300}, ownCardsAt{480, 508},
        ownHandAt{480, 424};
    // By place.
    static constexpr Spot betsAt[] = {{300, 424}, {244, 384}, {244, 236}, {270, 190},
                                      {480, 190}, {690, 190}, {716, 236}, {716, 384}};
    static constexpr Spot marksAt[] = {{340, 500}, {170, 334}, {170, 186}, {336, 128},
                                       {584, 128}, {624, 128}, {790, 186}, {790, 334}};

    std::string stakeWords() const override {
        const Money stake = numberOf(field(table(), "stake"));
        return translate("stake") + " " + shownMoney(stake) + " / " + shownMoney(spec.mostBet * stake);
    }

    void show(const std::string& event, const Json& data) override {
        const Money pot = numberOf(field(match(), "pot"));
        const bool acts = event == "broadcast_bet", bets = acts && pot > lastPot;
        const int actor = bets ? int(numberOf(field(data, "user", "seatindex"))) : 0;
        lastPot = pot;
        winning = winningCards();
        putPot(potAt);
        putBoard(event == "send_cards");
        for (const Json& player : listOf(field(match(), "players"))) {
            putHand(player, event == "matchbegin");
            putStake(player, actor);
        }
        putMarks();
        if (event == "matchbegin" || event == "send_cards") playSound(sfx::deal);
        if (acts) playSound(bets ? "bet" : "check");
        if (event == "broadcast_fold") playSound(sfx::play);
    }

    // ---- cards

    static std::vector<std::string> openCards(const Json& holder, std::size_t most) {
        auto names = namesIn(field(holder, "cards"));
        names.resize(std::min(names.size(), most));
        return names;
    }
    std::vector<std::string> board() const { return openCards(match(), 5); }
    static std::vector<std::string> heldBy(const Json& player) { return openCards(player, 2); }

    rules::Cards withBoard(std::vector<std::string> names) const {
        std::ranges::copy(board(), std::back_inserter(names));
        return cardsOf(names);
    }

    // Those that make the hands that have won a showdown.
    std::vector<std::string> winningCards() const {
        std::vector<std::string> names;
        for (const Json& player : listOf(field(match(), "players"))) {
            const Json& income = entryOf(field(table(), "incomes"), int(numberOf(field(player, "seatindex"))));
            const auto held = heldBy(player);
            if (numberOf(field(income, "income")) <= 0 || held.empty() || board().size() < 5) continue;
            const rules::Cards cards = withBoard(held);
            const auto makers = rules::poker::makersOf(cards, rules::poker::handOf(cards));
            for (std::size_t i = 0; i < cards.size(); ++i)
                if (makers[i]) names.push_back(nameOf(cards[i]));
        }
        return names;
    }

    void shade(Node& card, const std::string& name) const {
        if (!winning.empty() && std::ranges::count(winning, name) == 0) card.tone({.brightness = -0.4f});
    }

    // The first three come at once, the others one by one.
    void putBoard(bool dealt) {
        constexpr double scale = 0.6, pitch = 69;
        const auto names = board();
        const std::size_t known = !dealt ? names.size() : names.size() == 3 ? 0 : names.size() - 1;
        for (std::size_t i = 0; i < names.size(); ++i) {
            Image& card = putCentred(middle, cardPicture(names[i]), {cardBack.width * scale, cardBack.height * scale},
                                     {boardAt.x + pitch * double(i), boardAt.y});
            shade(card, names[i]);
            if (i >= known) flyIn(card, {480, 150}, 0.15 * double(i - known));
        }
    }

    // His own lie large before him; those of the others stick out behind their plates.
    void putHand(const Json& player, bool dealt) {
        const int seatindex = int(numberOf(field(player, "seatindex")));
        const std::size_t place = seats.placeOf(seatindex);
        const bool folded = flagOf(field(player, "folded"));
        if (place > 0 && folded) return;
        auto names = heldBy(player);
        const bool open = !names.empty();
        names.resize(2);
        const Spot seat = seats.middleOf(seatindex),
                   at = place == 0 ? ownCardsAt : Spot{seat.x, seat.y - (open ? 46 : 38)};
        const double scale = place == 0 ? 0.84 : open ? 0.56 : 0.42;
        Node& cards = putCards(middle, names, at, scale, cardBack.width * scale * (place == 0 ? 1.04 : 0.86));
        for (std::size_t i = 0; i < names.size(); ++i) shade(*cards.children()[i], names[i]);
        if (folded) cards.tone({.saturation = -1, .brightness = -0.35f});
        if (dealt) flyIn(cards, dealtFrom, 0.08 * double(place));
    }

    // ---- money

    // What he has bet; in a showdown and for the player himself also what he holds.
    void putStake(const Json& player, int actor) {
        const int seatindex = int(numberOf(field(player, "seatindex")));
        const std::size_t place = seats.placeOf(seatindex);
        const auto names = heldBy(player);
        const bool holds = !names.empty() && !flagOf(field(player, "folded"));
        if (holds) putTag(middle, nameOfHand(withBoard(names)), place == 0 ? ownHandAt : betsAt[place], 0x9affc8);
        if (holds && place > 0) return;
        if (numberOf(field(player, "bet")) > 0 && !flagOf(field(player, "folded"))) {
            Node& chip = putCentred(middle, "chip", {34, 34}, {betsAt[place].x - 48, betsAt[place].y});
            if (seatindex == actor) flyIn(chip, seats.middleOf(seatindex));
        }
        putBet(player, betsAt[place]);
    }

    // The dealer's star, and a dollar for each blind.
    void putMarks() {
        const auto put = [this](std::string_view picture, const Json& seatindex, double size) {
            if (const int index = int(numberOf(seatindex)); index > 0)
                putCentred(middle, picture, {size, size}, marksAt[seats.placeOf(index)]);
        };
        for (int number = 1; const Json& seatindex : listOf(field(match(), "blinds")))
            put("blind/" + std::to_string(number++), seatindex, 34);
        put("dealer", field(match(), "dseatindex"), 40);
    }

    void offer(const Json& legal) override {
        BettingTable::offer(legal);
        const Money least = numberOf(field(legal, "minraise")), most = numberOf(field(legal, "maxraise"));
        if (least >= most) return;
        const auto stake = double(std::max<Money>(1, numberOf(field(table(), "stake"))));
        auto& slider = bar.add(unthemed<Slider>(double(least), double(most), stake));
        slider.look() = {.before = skinOf(clockBar),
                         .after = skinOf(tablePicture("track", {})),
                         .thumb = skinOf(tablePicture("chip", {})),
                         .thumbDown = {},
                         .thickness = 14,
                         .pressedScale = 1.2,
                         .leastTouch = {70, 60}};
        slider.size(212, 44);
        slider.at(662, 512);
        slider.value(double(chosenRaise()));
        slider.changed.connect(slider.scope(), [this, &slider] { chooseRaise(Money(slider.value())); });
        const auto step = [&slider](double by) { return [&slider, by] { slider.value(slider.value() + by); }; };
        putButton(bar, Hue::calm, "−", {598, 508, 58, 54}, step(-stake));
        putButton(bar, Hue::calm, "+", {880, 508, 58, 54}, step(stake));
    }

    std::vector<std::string> winning;
    Money lastPot = 0;
};

extern const TableMaker casino_texas_multiplayer = tableOf<texas_Game>;

}  // namespace multiplayer
