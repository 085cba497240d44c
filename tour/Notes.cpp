/*
 * Turns the present state of a stage into lines of plain text, one for each text, picture and
 * sound. Texts come from a walk through the node tree. Pictures come from drawing the same tree
 * into a canvas and asking, for the middle of each drawn quad, which loaded sprite covers that
 * point of the texture page. Both give their places in units of the stage, rounded to whole
 * numbers. The sounds come from the recording, which hands over its list and begins an empty one,
 * so each note holds only what is new.
 */
#include "tour/Notes.h"

#include "client/assets.h"
#include "engine/display/Renderer.h"
#include "engine/text/Text.h"
#include "tour/World.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <map>
#include <ostream>
#include <vector>

namespace {

// Each number is rounded by itself, so x 10.4 with width 5.4 gives "10" and "5", although the
// right edge at 15.8 would round to 16.
std::ostream& operator<<(std::ostream& out, const Rect& place) {
    const auto whole = [](double units) { return std::lround(units); };
    return out << whole(place.x) << "," << whole(place.y) << " " << whole(place.width) << "x" << whole(place.height);
}

void writeTexts(const Node& node, std::ostream& out) {
    // A hidden or fully transparent node ends the walk here, and its children are left out with
    // it.
    if (!node.visible() || node.alpha() == 0) return;
    if (const auto* text = dynamic_cast<const Text*>(&node); text && !text->text().empty()) {
        const Rect ink = text->textBounds();
        const Point from = node.toStage({ink.x, ink.y}), to = node.toStage({ink.right(), ink.bottom()});
        std::string line = text->text();
        std::ranges::replace(line, '\n', '|');
        if (inSight(node, {(from.x + to.x) / 2, (from.y + to.y) / 2}))
            out << "text " << Rect{from.x, from.y, to.x - from.x, to.y - from.y} << " " << line << "\n";
    }
    for (const auto& child : node.children()) writeTexts(*child, out);
}

// Finds the picture that lies at a point of a texture page.
class Index {
public:
    Index() {
        // The entries point to names and sprites that the managers hold, so an index is good only
        // while the same packs stay loaded. writePictures therefore builds a new one for each
        // note.
        for (const AssetManager* media : {&assets.assetsManager, &assets.lobbyAssetsManager, &assets.gameAssetsManager,
                                          &assets.bonusAssetsManager, &assets.fourD_AssetsManager})
            for (const auto& [name, picture] : media->pictures())
                for (const Sprite& piece : picture.sprites()) pages[picture.page().get()].push_back({&name, &piece});
    }

    // Null for a letter, and for a picture that comes from no pack.
    const std::string* nameAt(const Page* page, float u, float v) const {
        const auto found = pages.find(page);
        if (found == pages.end()) return nullptr;
        for (const auto& [name, on] : found->second)
            if (u > on->u0 && u < on->u1 && v > on->v0 && v < on->v1) return name;
        return nullptr;
    }

private:
    struct Entry {
        const std::string* name;
        const Sprite* on;
    };
    std::map<const Page*, std::vector<Entry>> pages;
};

// Reads the pictures from the vertices that are drawn, since the reels of slots and the seas of fishing games draw many
// pictures in one node.
void writePictures(const Node& root, std::ostream& out) {
    const Index index;
    Canvas canvas;
    Renderer(canvas).draw(root, Stage::size, 1);
    const auto vertices = canvas.vertices();
    auto batch = canvas.batches().begin();
    // `from` is the first quad of a batch. With batches from 0 and 5, quads 0 to 4 stay in the
    // first and quad 5 moves on. Without vertices the loop never reads `batch`.
    for (std::size_t quad = 0; quad < vertices.size() / 4; ++quad) {
        while (std::next(batch) != canvas.batches().end() && int(quad) >= std::next(batch)->from) ++batch;
        // A corner holds the place on the stage in 0 and 1, and the place on the texture page in 2
        // and 3.
        Four low = vertices[4 * quad].corner, high = low;
        for (std::size_t i = 1; i < 4; ++i) {
            const Four corner = vertices[4 * quad + i].corner;
            low = smaller(low, corner), high = larger(high, corner);
        }
        const Four middle = (low + high) / 2;
        // Clipping may have cut off any corner, but the two diagonals still show how far the picture is turned.
        const Four one = vertices[4 * quad + 2].corner - vertices[4 * quad].corner;
        const Four other = vertices[4 * quad + 3].corner - vertices[4 * quad + 1].corner;
        // Combines the diagonals so that v cancels out, which leaves the direction on the stage in
        // which u grows. The second factor keeps its sign right. An unturned square of 10 has the
        // diagonals (10, 10, 1, 1) and (-10, 10, -1, 1), which give (40, 0) and so 0 degrees.
        const Four right = (one * other[3] - other * one[3]) * (one[2] * other[3] - other[2] * one[3]);
        const auto turned = std::lround(Angle::radians(std::atan2(right[1], right[0])).degrees());
        if (const auto* name = index.nameAt(batch->page.get(), middle[2], middle[3]))
            out << "picture " << Rect{low[0], low[1], high[0] - low[0], high[1] - low[1]} << " " << *name
                << (turned == 0 ? "" : " turned " + std::to_string(turned)) << "\n";
    }
}

}  // namespace

std::filesystem::path Notes::file(std::string_view moment, std::string_view ending) const {
    return start.string() + "-" + std::string(moment) + std::string(ending);
}

void Notes::take(std::string_view moment) {
    std::ofstream out(file(moment, ".txt"));
    writeTexts(stage.root(), out);
    writePictures(stage.root(), out);
    for (const std::string& name : recording.startedBefore(moment)) out << "sound " << name << "\n";
}
