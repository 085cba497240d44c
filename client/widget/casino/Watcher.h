// Somebody who watches the game from behind the table, and shows how it goes.
#pragma once

#include "engine/display/Image.h"
#include "records/tables/Onlooker.h"

namespace tables {

class Watcher : public Node {
public:
    explicit Watcher(const Onlooker&);  // it takes no touch

    void showMood(Onlooker::Mood);  // whoever is glad jumps for joy; who waits breathes
    void makeWay();  // to cards that would hide all but a forehead; comes back when there is something to wait for

private:
    void show(Onlooker::Mood);

    Image* moods[3];
};

}  // namespace tables
