// A figure behind the table that watches the game and shows its mood.
#pragma once

#include "engine/display/Image.h"
#include "records/tables/Onlooker.h"

namespace tables {

class OnlookerFigure : public Node {
public:
    explicit OnlookerFigure(const Onlooker&);  // takes no touches

    void showMood(Onlooker::Mood);  // a glad figure jumps, and a calm one breathes
    void makeWay();  // hides the figure, which would stand behind large cards; the next calm mood shows it again

private:
    void show(Onlooker::Mood);

    Image* moods[3];
};

}  // namespace tables
