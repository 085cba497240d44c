// Lets the player pick among the won cells of one symbol. It decides nothing: whichever he touches shows the next
// prize. What is revealed lies in the cell's frame, and goes with it.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/ReelPickSpec.h"

class ReelPick : public Node {
public:
    // For the shown result, whose frames must be there. The player has a pick for each prize, while there are cells.
    ReelPick(const Playfield&, const slots::ReelPickSpec&, std::vector<int> prizes);

    Signal<slots::Cell, int> picked;  // the chosen cell and its prize

    void whenOver(Done);  // at once if it is over; replaces what was to be called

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

// A whole pick, while the won lines go on being shown. `reveal` shows what the record doesn't.
void pickOnReels(const Playfield&, const slots::ReelPickSpec&, std::vector<int> prizes,
                 std::function<void(slots::Cell, int prize)> reveal, Done);
