// The panel with the three small reels that a weather symbol rolls in the storm bonus (see `slot_tavrenic_storm`). The
// panel opens and rolls by itself.
#pragma once

#include "client/widget/slot/reels/StripReel.h"
#include "engine/motion/Timer.h"

class slot_tavrenic_bonusReelPanel : public Node {
public:
    // `codes`: the symbols on each reel; the first is shown until the reels roll. `result`: the three symbols on which
    // they stop. `rested` is called once, when the last reel has stopped.
    slot_tavrenic_bonusReelPanel(int sign, const std::vector<std::string>& codes, std::vector<std::string> result,
                                 Done rested);

    void blinkRedLine();
    // Replaces each symbol `from` in the result by `to`.
    void wildChange(std::string_view from, const std::string& to, Done changed);

protected:
    void build() override;

private:
    void rollSymbol();
    slots::Column columnOf(const std::string& code) const;

    const Reel::Pictures pictures;
    const std::vector<std::string> codes, result;
    const Done rested;
    std::vector<StripReel*> reels;
    Node* redLine = nullptr;
    Timer rolling;
};
