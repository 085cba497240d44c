// One game in the list of a lobby of wallets: its picture, its badges, who plays it, and its running jackpot.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "engine/motion/Timer.h"
#include "engine/ui/List.h"
#include "records/skins/WalletLobbySkin.h"

#include <optional>

// The count lives here, so that a tile that is used for another game meanwhile doesn't restart it.
struct ListedGame : GameEntry {
    explicit ListedGame(const Json& entry);

    struct Count {
        double currJackpotAmt, jackpotPlus;
    };

    bool isNew, feature;
    std::optional<Money> jackpot;  // none: it has none, or rests
    std::optional<Count> count;    // from when a tile first shows it
};

class GameIconItem : public List<ListedGame>::Row {
public:
    explicit GameIconItem(const GameItemSkin&);

    static bool existIcon(const GameEntry&);  // in the lobby's pack

protected:
    void show(const List<ListedGame>::Item&) override;

private:
    void putPicture();
    void putBadges();
    void putPlayers();
    void putCounter();
    void jackpotLoop();

    const GameItemSkin& skin;
    List<ListedGame>::Item game;
    Node* face = nullptr;
    Text *jackpotTxt = nullptr, *jackpotTxt2 = nullptr;
    Timer frames;
};

// An amount in the smallest unit as meters show it: all but its last two digits, and those.
std::pair<std::string, std::string> meterDigits(Money);
