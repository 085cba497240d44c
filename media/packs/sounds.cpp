/*
 * Returns a kept sound file, or renders it first if it is missing or older than the sound sources.
 */
#include "media/packs/sounds.h"

#include "media/checkout.h"
#include "media/packs/upToDate.h"
#include "media/sound/Sounds.h"

#include <unistd.h>
#include <atomic>

namespace fs = std::filesystem;

fs::path soundFile(const std::string& game, const std::string& name, const fs::path& folder) {
    const std::string pack = packOfSound(game, name);
    const fs::path file = folder / (pack + "." + name + ".ogg");
    if (upToDate(file, checkout::sounds())) return file;

    // Two packs may ask for it at once, and so may two programs.
    static std::atomic<int> number = 0;
    const fs::path fresh = folder / (std::to_string(getpid()) + "-" + std::to_string(++number) + ".new");
    // Rendering goes to a name of its own, and only a finished file is renamed, so that readers
    // never find half a sound.
    if (!renderSound(pack, name, fresh.string())) return {};
    fs::rename(fresh, file);
    return file;
}
