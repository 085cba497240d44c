// One game in the list of a lobby of wallets: its picture, its badges, who plays it, and its running jackpot.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "engine/motion/Timer.h"
#include "engine/ui/List.h"
#include "records/skins/WalletLobbySkin.h"

#include <optional>
#include <span>
#include <vector>

// The jackpot's count is kept here and not in the tile, since a tile may show another game meanwhile.
struct ListedGame : GameEntry {
    explicit ListedGame(const GameEntry& entry) : GameEntry(entry) {
        if (!active()) jackpot.reset();
    }

    struct Count {
        double currJackpotAmt, jackpotPlus;
    };

    // A big tile takes both places of a column: it is drawn from the upper, and the lower only takes its taps.
    enum class Form { small, big, belowBig };

    Form form = Form::small;
    std::optional<Count> count;  // from when a tile first shows it
};

class GameIconItem : public List<ListedGame>::Row {
public:
    explicit GameIconItem(const GameItemSkin&);

    // The games that the lobby's pack has a picture for; the big ones first.
    static std::vector<List<ListedGame>::Item> listed(std::span<const GameEntry>);

protected:
    void show(const List<ListedGame>::Item&) override;

private:
    Extent pictureSize() const;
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

// Splits an amount in the smallest unit into the parts that meters show: all but its last two digits, and those two.
// `leastLarge`: digits of the first part, filled up with zeros.
std::pair<std::string, std::string> meterDigits(Money, std::size_t leastLarge = 0);
// A meter's last two digits are smaller where they are hundredths; elsewhere the amount would look too small.
Caption lastDigitsBeside(const Caption& digits, Caption last);

// The segments of a meter that don't shine: barely lighter than the display, or they'd be read as eights.
void putUnlit(Node& display, Caption digits, std::string_view eights, double alpha);
