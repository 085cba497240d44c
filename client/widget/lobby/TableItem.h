// A row in the list of tables: the table's id, its stakes, the money to bring, and the number of players.
#pragma once

#include "client/widget/lobby/TableDirectory.h"
#include "engine/ui/List.h"
#include "records/skins/TablePickerSkin.h"

#include <string>

class TableItem : public List<GameTable>::ItemRow {
public:
    TableItem(const TablePickerSkin&, const GameTitleOption*);  // null: the rows of this game stay empty

    // Adds the row with the titles, above the list.
    static Node& putTitle(Node& into, const TablePickerSkin&, const GameTitleOption&);
    static double rowWidth(const TablePickerSkin&);

protected:
    void compose() override;
    void show(const List<GameTable>::Item&) override;

private:
    const TablePickerSkin& skin;
    const GameTitleOption* option;
    std::vector<Text*> cells;
};
