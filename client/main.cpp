// The client of one brand, which is fixed when the client is built.
#include "client/Game.h"
#include "engine/Application.h"
#include "engine/device/Device.h"
#include "engine/heap.h"
#include "engine/motion/Random.h"
#include "engine/sound/Sound.h"
#include "engine/storage/Store.h"
#include "records/Brand.h"

#include <exception>
#include <random>

namespace {

// The application's entry object: the window with the game in it, silent while another application is in front.
class pellory_2 {
public:
    pellory_2() : window(brandOf(CLIENT_BRAND).title()) {
        folders::setForThisDevice(CLIENT_BRAND);
        device::keepAwake();
        device::deactivated.connect(window.stage().scope(), [] { mixer::pause(); });
        device::activated.connect(window.stage().scope(), [] { mixer::resume(); });
        window.stage().root().make<Game>(CLIENT_BRAND, CLIENT_TIER);
    }
    void run() { window.run(); }

private:
    Application window;
};

}  // namespace

int main(int count, char** arguments) {
    heap::keepLittle();
    seedRandom(std::random_device{}());
    if (count > 1)
        device::launched(
            arguments[1]);  // the link that opened the client, if any; phones send it to the window instead
    try {
        pellory_2().run();
        return 0;
    } catch (const std::exception& error) {
        device::showFailure(error.what());  // no display, for example
        return 1;
    }
}
