// The public tables of a game, as chips of their stakes. It keeps asking the server for them while it is shown.
#pragma once

#include "client/screens/rooms/RoomPage.h"
#include "engine/ui/List.h"

struct TableChip {
    GameTable table;
    int rank = 1;  // of the table's stake among those listed, from the smallest
};

class JoinPage : public RoomPage {
public:
    static constexpr char NAME[] = "join";

    explicit JoinPage(const JoinSkin&);

    void open();  // called when the page has come up
    void close() { tables.reset(); }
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
    Scope polling;
};
