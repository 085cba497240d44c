// Lets the player pick prizes from the cells in which one symbol has won. The server has decided the prizes: whichever
// cell the player touches shows the next one. The prize is shown in the cell's frame, and disappears together with that
// frame.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/ReelPickSpec.h"

class ReelPick : public Node {
public:
    // The cells must have their frames already. The player has one pick for each prize, if there are enough cells.
    ReelPick(const Playfield&, const slots::ReelPickSpec&, std::vector<int> prizes);

    Signal<slots::Cell, int> picked;  // sent at each pick, with the cell and its prize

    void whenOver(Done);  // calls `Done` when all picks are over, which may be at once; replaces an earlier `Done`

private:
    void offer(slots::Cell);
    void pick(slots::Cell, PictureButton&);

    const Playfield& field;
    const slots::ReelPickSpec& spec;
    const std::vector<int> prizes;
    std::size_t pickCount = 0, picksMade = 0;
    bool over = false;
    Done onOver;
};

// Runs a `ReelPick` from the first pick to the last. Meanwhile the won lines are still shown. `reveal` is called for
// each prize, to show what isn't in the record.
void pickOnReels(const Playfield&, const slots::ReelPickSpec&, std::vector<int> prizes,
                 std::function<void(slots::Cell, int prize)> reveal, Done);
