/*
 * Shows three dice thrown from a cup and lets the player bet on one of two sides of a seesaw. The
 * fields are read first, then `show` draws the table. The dice come in through `showRevealed`,
 * which leads to `putThrow` and from there to `tilt`. The seesaw and the amount in `chosen`
 * outlast a single drawing, so `show` has to level the beam again when nothing is revealed.
 */
#include "client/screens/multiplayer/BankTable.h"

#include <algorithm>
#include <numeric>

namespace multiplayer {

// Players bet on whether three dice show a small or a big total. The bets are placed on a mouse and an elephant, which
// stand on a seesaw. The animal that wins sinks to the ground.
class bigsmall_Game : public BankTable {
public:
    explicit bigsmall_Game(const MultiplayerSpec& spec) : BankTable(spec, betsAt, 5), seesaw(kept.make<Node>()) {
        barMiddle = {506, 592};
        returnAt = {480, 488};
        ownIncomeAt = {506, 560};
        seesaw.at(480, 388);
        putCentred(seesaw, "plank", {560, 44}, {});
        for (const auto& [side, x] : {std::pair{small, -190.}, {big, 190.}}) {
            // The buttons are children of the seesaw and turn with it, while the tags below hang
            // on `kept` and stay level. The buttons also remain between turns, which is why a tap
            // asks `myTurn` first.
            putRoundButton(seesaw, {side}, {x - 85, -160}, [this, side] {
                if (myTurn()) makeMove({{"bet", chosen}, {"on", side}});
            });
            putTag(kept, translate(side), {480 + x, 456});
        }
    }

private:
    static constexpr const char *small = "bigsmall_s", *big = "bigsmall_b";
    static constexpr double openedAfter = 1.6, tiltedAfter = 2.4;
    static constexpr Angle slant = Angle::radians(0.12);
    // One for each seat, the player's own first.
    static constexpr Spot betsAt[] = {{104, 540}, {864, 416}, {864, 266}, {864, 116},
                                      {636, 40},  {96, 116},  {96, 266},  {96, 416}};

    BySeat<std::string> sides;
    std::array<int, 3> dice{};

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        BankTable::read(match, legal, event);
        match("players", "on", sides)("dice", dice);
    }

    std::string pictureOfBet(int seatindex) const override { return "bet/" + entryOf(sides, seatindex); }

    void show(const Event& event) override {
        BankTable::show(event);
        if (!revealed) tilt({}, 0);
    }

    void offer() override {
        // `chosen` starts at 0, so the first offer raises it to the stake. The stake must not
        // exceed `mostBet`, as `std::clamp` needs ordered bounds.
        chosen = std::clamp(chosen, table().stake, mostBet);
        putAmounts(chosen, [this](Money amount) {
            chosen = amount;
            offer();
        });
    }

    void showRevealed(bool justRevealed) override {
        // A throw that was revealed earlier is put at once, without cup or delay.
        if (!justRevealed) return putThrow(0);
        Node& cup = putCentred(middle, "cup", {130, 130}, {480, 168});
        cup.rotation(-slant);
        cup.scope().clock().tween(cup, 0.1, {{Tilt::rotation, slant}}, {.repeat = 13, .back = true});
        cup.scope().clock().after(openedAfter, [this, &cup] {
            putThrow(tiltedAfter - openedAfter);
            cup.dispose();
        });
        playSound("shake");
        // The beam starts at 2.4 seconds and takes 0.5, so the chips leave at 3.0, when it has
        // come to rest.
        for (const auto& [seatindex, bettor] : bettors) moveChips(seatindex, tiltedAfter + 0.6);
    }

    // The parameter hides the constant of the same name and counts from this call: 2.4 - 1.6 = 0.8
    // seconds after the cup is lifted.
    void putThrow(double tiltedAfter) {
        constexpr Spot diceAt[] = {{420, 186}, {540, 186}, {480, 112}};
        for (std::size_t die = 0; die < dice.size(); ++die)
            putCentred(middle, "die/" + std::to_string(dice[die]), {112, 112}, diceAt[die]);
        const int total = std::reduce(dice.begin(), dice.end());
        const bool triple = std::ranges::count(dice, dice.front()) == std::ssize(dice);
        putTag(middle, triple ? translate("triple") : std::to_string(total), {480, 252}, 0xffe45c, 34);
        // 2, 3 and 5 make 10, so the left side sinks. 4, 4 and 4 leave the beam level, whatever
        // their total.
        tilt(triple ? Angle{} : total <= 10 ? -slant : slant, tiltedAfter);
    }

    void tilt(Angle angle, double delay) {
        if (seesaw.rotation() == angle) return;
        seesaw.scope().clock().tween(seesaw, 0.5, {{Tilt::rotation, angle}}, {.delay = delay, .ease = backOut});
        if (angle != Angle{}) seesaw.scope().clock().after(delay, [] { playSound("tilt"); });
    }

    Node& seesaw;
    Money chosen = 0;
};

extern const TableMaker p2p_bigsmall_multiplayer = tableOf<bigsmall_Game>;

}  // namespace multiplayer
