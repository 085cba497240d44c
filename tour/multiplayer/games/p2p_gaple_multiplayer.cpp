#include "client/assets.h"
#include "engine/ui/Alert.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::p2p_gaple_multiplayer_tour {

class GapleVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    void beReady() override {
        if (!tryToPress(translate("ready"))) TableVisit::beReady();
    }

    Node& tileNamed(const std::string& name) {
        Node* tile = world.find([&](Node& node) {
            const auto* image = dynamic_cast<Image*>(&node);
            return image && image->texture() == assets.gameAssetsManager.texture(name);
        });
        visit.must(tile, name + " isn't shown");
        return *tile;
    }

    void move(const Json& move) override {
        const Node& tile = tileNamed(move.at("card"));
        tapAt({tile.x(), tile.y()});
        tryToPress(move.at("type") == "left" ? "◀" : "▶");
        world.run(1);
    }

    // Each tile touches the one before it at its end.
    void judge() override {
        world.tapPicture(backButton.key);
        world.run(0.1);
        visit.must(atTable() && !world.find<Alert>(), "he can leave in mid-round");
        std::map<std::string, Node*> tips;
        for (const Json& laid : table().at("match").at("chain")) {
            Node& tile = tileNamed(laid.at("card"));
            if (tips.empty()) tips = {{"left", &tile}, {"right", &tile}};
            const Node& before = *std::exchange(tips.at(laid.at("type")), &tile);
            visit.must(std::hypot(tile.x() - before.x(), tile.y() - before.y()) < tile.height(), "the chain is torn");
        }
        if (table().at("match").at("chain").size() > 16) visit.shot("chain");
    }
};

void visit(Visit& visit) { GapleVisit(visit).play(); }

}  // namespace multiplayer::p2p_gaple_multiplayer_tour
