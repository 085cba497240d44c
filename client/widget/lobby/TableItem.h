// The rows of the table picker: a table's id, its stakes, its buy-in and its players.
#pragma once

#include "client/widget/lobby/TableDirectory.h"
#include "engine/ui/List.h"
#include "records/skins/TablePickerSkin.h"

#include <string>

class TableItem : public List<GameTable>::Row {
public:
    TableItem(const TablePickerSkin&, const GameTitleOption*);  // null: the game's rows stay empty

    static Node& putTitle(Node& into, const TablePickerSkin&, const GameTitleOption&);  // the row above the list
    static double length(const TablePickerSkin&);

protected:
    void compose() override;
    void show(const List<GameTable>::Item&) override;

private:
    const TablePickerSkin& skin;
    const GameTitleOption* option;
    std::vector<Text*> cells;
};
