// The lottery's first page. It shows the providers' latest draws, and has buttons for the bet form and the player's
// bets.
#pragma once

#include "client/screens/fourd/FourDData.h"
#include "engine/display/Node.h"
#include "records/fourd/FourDSkin.h"

namespace fourd {

inline constexpr Extent pageSize{background.size.width, background.size.height - topBanner.size.height};

class HomePage : public Node {
public:
    explicit HomePage(FourDData&);

    Signal<> betTapped;
    Signal<Node&> betsOpened;  // a window with the player's bets has opened
};

}  // namespace fourd
