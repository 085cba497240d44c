// A panel for doubling a win: two fighters, Tessalin and Corbaxe, fight a duel. The player guesses which of them will
// win, or that neither will.
#pragma once

#include "client/widget/slot/doubleUp/GuessPanel.h"
#include "engine/display/Clip.h"
#include "records/slots/games/slot_brennark.h"

class slot_brennark_gamble : public GuessPanel {
public:
    explicit slot_brennark_gamble(Host);

private:
    struct FighterView {
        const slots::brennark::Fighter& who;
        Clip& clip;
        Image* plates[2];
        Done next = {};  // called when the fighter has finished the present move
    };
    void addFighter(const slots::brennark::Fighter&, Node& arena);
    void act(FighterView&, slots::brennark::Deed, Done next = {});
    void placePlates(const FighterView&, const Spot (&at)[2]);
    void showChoices(bool);  // shows or hides the names and the choices
    void showBanner(const Art& word);

    void picked(std::size_t choice) override;
    void offeredAgain() override;
    void showOutcome(Done) override;
    void finish(std::string_view side, Done);
    void settle(Done);

    std::vector<FighterView> fighters;
    Image* versus;
    Node* banner = nullptr;
    std::size_t lit = 0;  // the index of the choice that is lit
    Timer lighting;
};
