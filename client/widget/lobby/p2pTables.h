// A panel over the lobby that lists the public and the private tables of a game between players. It sends requests only
// while it is shown. It is still open when the player comes back from a table.
#pragma once

#include "client/widget/lobby/TableDirectory.h"
#include "engine/ui/List.h"
#include "engine/ui/ToggleGroup.h"
#include "records/skins/TablePickerSkin.h"

#include <optional>
#include <string>

class p2pTables : public Node {
public:
    p2pTables(const TablePickerSkin&, std::string gameid);

protected:
    void build() override;
    void shown() override;

private:
    void buildTitle();
    void buildTabs();
    void buildButtons();
    void buildList();

    void tabChange();
    void askAndWait();  // requests the list; until it comes, shows a waiting icon, and the player can only close
    void tablesLoaded(const std::vector<GameTable>&);
    void askLater();  // called after each reply
    void showJoin();

    void join();
    void enterGame(GameTable, const std::optional<std::string>& password);

    const TablePickerSkin& skin;
    const std::string gameid;
    TableDirectory directory;
    ToggleGroup tabs;
    Clock refreshes;  // pauses while a game covers the lobby
    Clock::Call refresh;

    Node *board = nullptr, *tabBar = nullptr;
    Image* frame = nullptr;
    Button *reconnectBtn = nullptr, *joinBtn = nullptr;
    List<GameTable>* list = nullptr;
    List<GameTable>::Item reconnectTable;  // the table where the player still has a seat
    bool soughtSeat = false;               // whether the private tables were searched for his seat
    NodeLink joinPane;
};
