// The boxes on which players bet in a running-light game or a race, with their odds and stakes. The board reports which
// box a finger holds, and knows no rules.
#pragma once

#include "client/widget/board/DrawResult.h"
#include "engine/display/Image.h"
#include "engine/motion/Signal.h"
#include "engine/text/Text.h"

namespace boards {

class BetBox : public Node {
public:
    BetBox(const Box&, Node& texts);  // `texts`: a layer above all boxes, so that one draw call draws all texts

    const Box& box;
    Signal<bool> held;

    void showOdds(double);  // 0: unknown
    void showStake(Money);
    void showOthers(Money);
    void light(bool);
    void shrink(bool);  // true: makes the box smaller, as a losing one, so that the winning boxes stand out
    bool lit() const { return glow->visible(); }

    Text *odds, *stake, *others;

protected:
    void touched(std::span<const Touch>) override;

private:
    Image *glow, *gold;
    Node* crowd;
};

class Board : public Node {
public:
    explicit Board(const std::vector<Box>&);

    Signal<const Box&> pressed;
    Signal<> released;

    void showOdds(const Odds&);
    void showBets(const Bets&);
    void showOthers(const Bets&);  // shows the stakes of other players

    const std::vector<BetBox*>& boxes() const { return boxes_; }
    BetBox* find(Name id) const;

private:
    std::vector<BetBox*> boxes_;
};

// A board that shows a finished round: its odds, the player's bets, the winning bets of other players, and lights on
// the winning boxes.
class LastResult : public Board {
public:
    explicit LastResult(const std::vector<Box>&);

    void show(const DrawResult&);
};

}  // namespace boards
