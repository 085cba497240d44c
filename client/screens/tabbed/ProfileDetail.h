// A pop-up with the player's name and balance, and a button for changing his password. Only the tour opens it: so far,
// no lobby has a button for it.
#pragma once

#include "engine/text/Text.h"

class ProfileDetail : public Node {
public:
    explicit ProfileDetail(Scope& owner) : owner(owner) {}  // `owner`: the scope of the pop-up that the button opens

    void update();  // shows the newest balance

protected:
    void build() override;

private:
    void putRow(std::string_view key, std::string_view value, double top);

    Scope& owner;
    Text* balance = nullptr;
};
