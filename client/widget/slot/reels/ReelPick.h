// Lets the player pick among the won cells of one symbol. The server has decided the prizes: whichever cell the player
// touches shows the next prize. What is revealed lies in the cell's frame, and disappears with that frame.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/ReelPickSpec.h"

class ReelPick : public Node {
public:
    // The frames of the shown result must be there. The player has a pick for each prize, as long as there are cells.
    ReelPick(const Playfield&, const slots::ReelPickSpec&, std::vector<int> prizes);

    Signal<slots::Cell, int> picked;  // the chosen cell and its prize

    void whenOver(Done);  // calls `Done` when all picks are over, at once if they are; replaces an earlier `Done`

private:
    void offer(slots::Cell);
    void pick(slots::Cell, PictureButton&);

    const Playfield& field;
    const slots::ReelPickSpec& spec;
    const std::vector<int> prizes;
    std::size_t picks = 0, made = 0;
    bool over = false;
    Done waiting;
};

// Runs a `ReelPick` from its first pick to its last, while the won lines go on being shown. `reveal` shows for each
// prize what the record doesn't.
void pickOnReels(const Playfield&, const slots::ReelPickSpec&, std::vector<int> prizes,
                 std::function<void(slots::Cell, int prize)> reveal, Done);
