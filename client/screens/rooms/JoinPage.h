// A page that lists a game's public tables, each as a chip with its stake. While the page is shown, it keeps asking the
// server for the tables.
#pragma once

#include "client/screens/rooms/RoomPage.h"
#include "engine/ui/List.h"

struct TableChip {
    GameTable table;
    int rank = 1;  // the rank of the table's stake, which selects the chip's picture; 1: the smallest stake
};

class JoinPage : public RoomPage {
public:
    static constexpr char NAME[] = "join";

    explicit JoinPage(const JoinSkin&);

    void open();  // called when the page has come up
    void close() { directory.reset(); }
    void callServerGetGameRoom();

protected:
    void shown() override;
    void hidden() override;

private:
    void tablesLoaded(const std::vector<GameTable>&);
    void askLater();
    void enter(const TableChip&);

    const JoinSkin& skin;
    List<TableChip>& roomList;
    Scope pollScope;
};
