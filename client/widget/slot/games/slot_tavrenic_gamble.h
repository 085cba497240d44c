// A panel for playing on with a win, without a guess: two strips of icons roll until the player stops them. If their
// middle icons are equal, the player wins the multiplier of that icon.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "client/widget/slot/games/slot_tavrenic_scrollIcon.h"
#include "engine/display/Clip.h"

class slot_tavrenic_gamble : public DoubleUpPanel {
public:
    slot_tavrenic_gamble(Host, const slots::MultiplierPanelSpec&);

private:
    struct Strip {
        slot_tavrenic_scrollIcon* icons;
        std::array<Clip*, 2> rollers;
    };

    void build() override;
    void addStrip(int number);
    void offerRound(std::vector<PictureButton*>);  // enables these buttons; TAKE and STOP share a place
    void playGamble();
    void showStaked();
    void startRoll();
    void stopRoll();
    void stopRollers(const Strip&);
    void showResult();
    void showVerdict();
    void clearWin();
    std::string anyIcon() const;
    slot_tavrenic_scrollIcon::Icons anyIcons() const { return {anyIcon(), anyIcon(), anyIcon()}; }
    int wonPrize() const;  // returns the number of the won prize in the record; -1: lost

    const slots::MultiplierPanelSpec& spec;
    Text& staked;
    PictureButton *stop, *again;
    std::vector<Clip*> multipliers;
    std::array<Strip, 2> strips;
    Clip* winClip = nullptr;
    Node* verdict = nullptr;
    Clock::Call clearing;
};
