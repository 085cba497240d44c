// The amounts of one wallet, each in a box. `Form::row` is for the list from which the player picks a wallet; its boxes
// lie side by side. `Form::detail` is for the wallet that was picked; its boxes have captions.
#pragma once

#include "client/widget/wallet/WalletTransfer.h"
#include "engine/display/Image.h"
#include "engine/text/Text.h"

class WalletItem : public Node {
public:
    enum class Form { detail, row };

    WalletItem(const WalletSkin&, Form);

    // Null: shows dashes instead of amounts. `change` is added to the balance, for a transfer that isn't made yet.
    void updateValues(const Wallet*, Money change = 0);

    const std::string& balance() const { return balanceBox.amount->text(); }

private:
    struct Box {
        Image* frame = nullptr;
        Text* amount = nullptr;
    };
    Box putBox(std::string_view caption, int place, Form, std::uint32_t colour);

    const WalletArt& art;
    Box balanceBox, rollingBox;
};
