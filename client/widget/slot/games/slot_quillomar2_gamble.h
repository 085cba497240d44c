// A panel for doubling a win: the player guesses which of two clams holds a pearl.
#pragma once

#include "client/widget/slot/doubleUp/GuessPanel.h"
#include "engine/display/Clip.h"

class slot_quillomar2_gamble : public GuessPanel {
public:
    explicit slot_quillomar2_gamble(Host);

private:
    void playPickSound() const override;
    void picked(std::size_t choice) override;
    void offeredAgain() override;
    void showOutcome(Done) override;
    void pulse();
    void floatPearl();

    std::vector<Clip*> clams;
    Node* pearl;
    Image* shine;
    Node* verdict = nullptr;
    std::size_t side = 0;    // the index of the clam that the player has picked
    Scope pulsing{scope()};  // while this scope lasts, the choices pulse, or after a win the pearl
};
