/*
 * Slides two doors together, plays the breaking seal over them and then opens them, each step
 * started by the end of the one before.
 */
#include "client/widget/slot/games/slot_galdrift_gate.h"

#include "client/widget/slot/SlotCues.h"
#include "records/slots/games/slot_galdrift.h"

void passGate(Node& over, double top, GatePace pace, Done changes, Done opened) {
    using namespace slots::galdrift;
    // This runs on its own clock from the start, not from the closing. `pace.closes` must stay
    // below 2.5 s, and the seal must last past that moment: with 1 s to close, 1.5 s of it have
    // played.
    constexpr double changesAfter = 2.5;
    auto& gate = over.make<Gate>(std::vector<Gate::Part>{{doorLeft, {-527, top}, {0, top}, pace.closes},
                                                         {doorRight, {960, top}, {383, top}, pace.closes}});
    playEffect(gateSound);
    gate.scope().clock().after(changesAfter, std::move(changes));
    gate.close([&gate, top, pace, opened = std::move(opened)] {
        const auto [width, height] = sealBreaks.shown();
        Clip& seal = put(gate, sealBreaks, {480 - width / 2, top, width, height}, gate.scope().clock());
        seal.loops(false);
        seal.complete.connect(seal.scope(), [&gate, &seal, pace, opened] {
            seal.dispose();
            gate.open(pace.opens, opened);
        });
    });
}
