// The three reels that a sign of the weather rolls in a storm. The panel opens and rolls by itself.
#pragma once

#include "client/widget/slot/reels/StripReel.h"
#include "engine/motion/Timer.h"

class slot_tavrenic_bonusReelPanel : public Node {
public:
    // The first of the codes is shown until they roll; `rested` comes once, with the last reel.
    slot_tavrenic_bonusReelPanel(int sign, const std::vector<std::string>& codes, std::vector<std::string> result,
                                 Done rested);

    void blinkRedLine();
    void wildChange(std::string_view from, const std::string& to, Done changed);  // wherever the result shows it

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
