#include "client/global.h"
#include "client/screens/multiplayer/BettingTable.h"
#include "client/widget/multiplayer/examples.h"
#include "engine/ui/Slider.h"
#include "rules/cards/poker.h"

#include <algorithm>

namespace multiplayer {

class texas_Game : public BettingTable {
public:
    explicit texas_Game(const MultiplayerSpec& spec) : BettingTable(spec) {
        barMiddle = {480, 602};
        infoAt = {480, 20};
        ownIncomeAt = {720, 542};
    }

private:
    static constexpr Spot potAt{480, 380}, boardAt{318, 302}, dealtFrom{480, 300};
    // One for each seat, the player's own first.
    static constexpr Spot betsAt[] = {{324, 462}, {253, 404}, {240, 238}, {270, 190},
                                      {480, 190}, {690, 190}, {724, 238}, {716, 404}};
    static constexpr Spot handsAt[] = {{480, 508}, {246, 388}, {231, 242}, {330, 176},
                                       {496, 176}, {660, 176}, {729, 242}, {714, 388}};
    // The places for the names of the hands, where they cover no card.
    static constexpr Spot namesAt[] = {{480, 424}, {256, 429}, {203, 291}, {330, 215},
                                       {496, 215}, {660, 215}, {757, 291}, {704, 429}};
    static constexpr Spot marksAt[] = {{340, 500}, {174, 364}, {174, 182}, {336, 128},
                                       {584, 128}, {624, 128}, {786, 182}, {786, 364}};

    void putOnEmptyTable(Node& into) override { putFanOfCards(into, {480, 286}, 0.7); }
    double putGuide(Node& panel, const Area& room) override { return putPokerHands(panel, room); }

    std::string stakeText() const override {
        return translate("stake") + " " + shownMoney(table().stake) + " / " + shownMoney(spec.mostBet * table().stake);
    }

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        const Money before = pot.value_or(0);
        BettingTable::read(match, legal, event);
        match("cards", board)("blinds", blinds);
        potGrew = pot > before;
        for (auto& [seatindex, bettor] : bettors) bettor.cards.resize(std::min<std::size_t>(bettor.cards.size(), 2));
        board.resize(std::min<std::size_t>(board.size(), 5));
    }

    void show(const Event& event) override {
        winning = winningCards();
        for (int chip = 0; pot > 0 && chip < 6; ++chip)
            putCentred(middle, "chip", {34, 34}, {potAt.x + (chip % 2 ? 100 : -100), potAt.y + 6 - 6. * (chip / 2)});
        putPot(pot, potAt);
        putBoard(event == news::cards);
        for (const auto& [seatindex, bettor] : bettors) {
            putHand(bettor, seatindex, event == news::begin);
            putStake(bettor, seatindex, event == news::bet && potGrew && event.seat == seatindex);
        }
        putMarks();
        if (event == news::begin || event == news::cards) playSound(sfx::deal);
        if (event == news::bet) playSound(potGrew ? "bet" : "check");
        if (event == news::fold) playSound(sfx::play);
    }

    // ---- cards

    rules::Cards withBoard(Names names) const {
        std::ranges::copy(board, std::back_inserter(names));
        return cardsOf(names);
    }

    // Returns the cards that form the winning hands of a showdown.
    Names winningCards() const {
        Names names;
        for (const auto& [seatindex, bettor] : bettors) {
            if (entryOf(table().incomes, seatindex) <= 0 || bettor.cards.empty() || board.size() < 5) continue;
            const rules::Cards cards = withBoard(bettor.cards);
            const auto makers = rules::poker::placesOfHand(cards, rules::poker::handOf(cards));
            for (std::size_t i = 0; i < cards.size(); ++i)
                if (makers[i]) names.push_back(nameOf(cards[i]));
        }
        return names;
    }

    void shade(Node& card, const std::string& name) const {
        if (!winning.empty() && std::ranges::count(winning, name) == 0) card.tone({.brightness = -0.22f});
    }

    // Puts the board. The first three cards are dealt together, the others one by one.
    void putBoard(bool dealt) {
        constexpr double scale = 0.71, pitch = 81;
        const std::size_t known = !dealt ? board.size() : board.size() == 3 ? 0 : board.size() - 1;
        for (std::size_t i = 0; i < board.size(); ++i) {
            Image& card = putCentred(middle, cardPicture(board[i]), {cardBack.width * scale, cardBack.height * scale},
                                     {boardAt.x + pitch * double(i), boardAt.y});
            shade(card, board[i]);
            if (i >= known) flyIn(card, {480, 150}, 0.15 * double(i - known));
        }
    }

    // The player's own cards are large. The covered cards of the others stick out from behind their plates; open cards
    // lie on the table.
    void putHand(const Bettor& bettor, int seatindex, bool dealt) {
        const std::size_t place = seats.placeOf(seatindex);
        if (place > 0 && bettor.folded) return;
        Names names = bettor.cards;
        const bool open = !names.empty();
        names.resize(2);
        const double scale = place == 0 ? 0.84 : open ? 0.44 : 0.42, pitch = place == 0 ? 1.04 : open ? 0.92 : 0.86;
        const Spot seat = seats.middleOf(seatindex),
                   at = place == 0 || open ? handsAt[place] : Spot{seat.x, seat.y - 38};
        Node& cards = putCards(middle, names, at, scale, cardBack.width * scale * pitch);
        for (std::size_t i = 0; i < names.size(); ++i) shade(*cards.children()[i], names[i]);
        if (bettor.folded) cards.tone({.brightness = -0.22f});
        if (dealt) flyIn(cards, dealtFrom, 0.08 * double(place));
    }

    // ---- money

    // Shows what a seat has bet, and the name of its hand if the cards are known. At the seats of other players the
    // name takes the place of the bet.
    void putStake(const Bettor& bettor, int seatindex, bool fresh) {
        const std::size_t place = seats.placeOf(seatindex);
        const bool handKnown = !bettor.cards.empty() && !bettor.folded;
        if (handKnown) {
            const std::uint32_t colour = winning.empty()                           ? 0x9affc8
                                         : entryOf(table().incomes, seatindex) > 0 ? 0xffd84c
                                                                                   : 0xb8b4b0;
            putTag(middle, nameOfHand(withBoard(bettor.cards)), namesAt[place], colour, place == 0 ? 21 : 16);
        }
        if (handKnown && place > 0) return;
        if (bettor.bet > 0 && !bettor.folded) {
            Node& chip = putCentred(middle, "chip", {34, 34}, {betsAt[place].x - 48, betsAt[place].y});
            if (fresh) flyIn(chip, seats.middleOf(seatindex));
        }
        putBet(bettor, betsAt[place]);
    }

    // Marks the dealer's seat, and the seats that have paid the blinds.
    void putMarks() {
        const auto put = [this](std::string_view picture, int seatindex, double size) {
            if (seatindex > 0) putCentred(middle, picture, {size, size}, marksAt[seats.placeOf(seatindex)]);
        };
        for (int number = 1; const int seatindex : blinds) put("blind/" + std::to_string(number++), seatindex, 34);
        put("dealer", dealer, 40);
    }

    void offer() override {
        BettingTable::offer();
        if (leastRaise >= mostRaise || raiseControls.get()) return;
        Node& into = choiceBar.make<Node>();
        raiseControls = NodeLink(&into);
        const auto stake = double(table().stake);
        auto& slider = into.add(unthemed<Slider>(double(leastRaise), double(mostRaise), stake));
        slider.look() = {.before = skinOf(clockBar),
                         .after = skinOf(tablePicture("track", {})),
                         .thumb = skinOf(tablePicture("chip", {})),
                         .thumbDown = {},
                         .thickness = 14,
                         .pressedScale = 1.2,
                         .leastTouch = {70, 60}};
        slider.size(212, 44);
        slider.at(726, 488);
        slider.value(double(chosenRaise()));
        slider.changed.connect(slider.scope(), [this, &slider] { chooseRaise(Money(slider.value())); });
        const auto step = [&slider](double by) { return [&slider, by] { slider.value(slider.value() + by); }; };
        // A thumb may miss + now and then, so neither ALL IN nor the slider's upper end lies beside it.
        putButton(into, Hue::calm, "−", {598, 484, 58, 54}, step(-stake));
        putButton(into, Hue::calm, "+", {662, 484, 58, 54}, step(stake));
    }

    NodeLink raiseControls;  // the slider for the amount of a raise, with its buttons
    Names board, winning;
    std::vector<int> blinds;
    bool potGrew = false;  // the pot has grown with this event
};

extern const TableMaker casino_texas_multiplayer = tableOf<texas_Game>;

}  // namespace multiplayer
