// The figures of one wallet, each in its box: under their captions below a picker, or side by side in a picker's row.
#pragma once

#include "client/widget/wallet/WalletTransfer.h"
#include "engine/display/Image.h"
#include "engine/text/Text.h"

class WalletItem : public Node {
public:
    enum class Form { detail, row };

    WalletItem(const WalletSkin&, Form);

    void updateValues(const Wallet*, Money change = 0);  // null: shows dashes

    const std::string& balance() const { return balanceBox.figure->text(); }

private:
    struct Box {
        Image* frame = nullptr;
        Text* figure = nullptr;
    };
    Box putBox(std::string_view caption, int place, Form, std::uint32_t colour);

    const WalletArt& art;
    Box balanceBox, rollingBox;
};
