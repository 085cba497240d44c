// Shows throws of dice or coins, on a plate under a cover. Before each round the plate is covered and shaken. After the
// draw the pieces lie as the server has decided, the cover is lifted, and a voice says the result.
#pragma once

#include "client/widget/casino/Show.h"

namespace tables {

class OnlookerFigure;

// A sentence that a voice says after a throw, and the seconds of silence after it.
struct Call {
    std::string sound;
    double gap;
};
std::vector<Call> callsOf(const ShakerSpec&, const DrawResult&);

class Shaker : public Show {
public:
    Shaker(const ShakerSpec&, const DiceSpec&, ShowPlace);

    void beginRound(Done) override;
    void reveal(const DrawResult&, Done) override;
    void follow(StepAct, const DrawResult&) override;

private:
    void putPiece(int number, Name face, double degrees);
    void arrangePieces(const Throw&);
    void movePlate(const ShakerSpec::Pose&);
    void moveCover(const ShakerSpec::Pose&);
    void lowerCover();
    void shakeOnce();
    void openCover();
    void callResult(const std::vector<Call>&, Done);

    const ShakerSpec& spec;
    OnlookerFigure* host = nullptr;
    Node &widget, &bottom, &top;
    Node* pieces = nullptr;  // the dice or coins on the plate
    Clock& clock;
};

}  // namespace tables
