// The three reels that a sign of the weather rolls in a storm. The panel opens and rolls by itself.
#pragma once

#include "client/widget/slot/reels/StripReel.h"
#include "engine/motion/Timer.h"

class slot_tavrenic_bonusReelPanel : public Node {
public:
    // The reels show the first of `codes` until they roll. `rested` is called once, when the last reel has come to
    // rest.
    slot_tavrenic_bonusReelPanel(int sign, const std::vector<std::string>& codes, std::vector<std::string> result,
                                 Done rested);

    void blinkRedLine();
    // Turns each symbol `from` of the result into `to`.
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
