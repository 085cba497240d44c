// A tile that shows one game in a lobby with stacked pages or tabs: the picture, the badges, the number of players, and
// the growing jackpot. Also functions for the digits of jackpot meters.
#pragma once

#include "client/widget/lobby/GameMeters.h"
#include "engine/motion/Timer.h"
#include "engine/ui/List.h"
#include "records/skins/WalletLobbySkin.h"

#include <span>
#include <vector>

// A game in the list of tiles. Its meter isn't part of the tile, since the tile may show another game meanwhile.
struct ListedGame : GameEntry {
    ListedGame(const GameEntry& entry, GameMeters& meters) : GameEntry(entry), meter(meters.update(entry)) {}

    // A big tile takes both places of a column. The upper place draws it, and the lower one only takes its taps.
    enum class Form { small, big, belowBig };

    Form form = Form::small;
    RunningMeter* meter;  // null: the game has no jackpot
};

class GameIconItem : public List<ListedGame>::ItemRow {
public:
    explicit GameIconItem(const GameItemSkin&);

    // Returns the games for which the lobby's pack has a picture, with the big ones first.
    static std::vector<List<ListedGame>::Item> listed(std::span<const GameEntry>, GameMeters&);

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

// Splits an amount into the two parts that a jackpot meter shows: all digits but the last two, and the last two.
// `leastLarge`: how many digits the first part has at least, filled up with zeros.
std::pair<std::string, std::string> meterDigits(Money, std::size_t leastLarge = 0);
// Returns the text style of a meter's last two digits. They are smaller than the others only if they are hundredths. In
// a whole number all digits have the same size, so that players don't take the last two for hundredths.
Caption lastDigitsBeside(const Caption& digits, Caption last);

// Adds the segments of a meter's digits that don't shine. They are barely lighter than the display; otherwise players
// would read them as eights.
void putUnlit(Node& display, Caption digits, std::string_view eights, double alpha);
