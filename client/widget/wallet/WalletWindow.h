// A pop-up in which the player moves money between wallets. Closing the pop-up doesn't stop a transfer that
// is under way.
#pragma once

#include "client/widget/PictureButton.h"
#include "client/widget/wallet/WalletItem.h"
#include "engine/motion/Timer.h"
#include "engine/ui/Picker.h"
#include "engine/ui/Slider.h"

#include <deque>
#include <optional>

class WalletWindow : public Node {
public:
    WalletWindow(WalletTransfer&, const WalletSkin&);

    Picker *fromPL = nullptr, *toPL = nullptr;
    WalletItem *fromItem = nullptr, *toItem = nullptr;
    Text* txtTransfer = nullptr;
    Slider* transferSL = nullptr;
    Button* okBtn = nullptr;
    Node* closeBtn = nullptr;
    PictureButton *reverseBtn = nullptr, *leftBtn = nullptr, *rightBtn = nullptr;

protected:
    void build() override;

private:
    struct ButtonRepeat {
        int ticks = 0;
        std::optional<Timer> timer;
    };

    Picker& putPicker(double left, void (WalletTransfer::*choose)(std::string_view));
    WalletItem& putDetails(double left);
    void putAmount();
    void putSlider(double top);
    PictureButton& putButton(TouchPictures, Spot at, Fn does);
    PictureButton& putStepButton(TouchPictures, Spot at, Fn step);
    void show();
    void show(Picker&, const std::vector<Wallet>&, const Wallet* chosen);

    WalletTransfer& transfer;
    const WalletSkin& skin;
    std::deque<ButtonRepeat> repeats;
    // True while the code sets the controls to the transfer's values, which isn't a choice of the player.
    bool settingControls = false;
};
