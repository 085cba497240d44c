/*
 * Holds the two root folders and looks files up in them. `set` or `setForThisDevice` has to run
 * first: until then both roots are empty, and `find` finds nothing.
 */
#include "engine/storage/Store.h"

#include <SDL.h>

#include <memory>
#include <system_error>

namespace folders {
namespace {

std::filesystem::path applicationRoot, storageRoot;

bool staysInside(const std::filesystem::path& relative) {
    // Resolves the dots before judging: "media/../../outside.txt" becomes "../outside.txt" and is
    // refused, while "media/../media/inside.txt" stays inside. This looks at the text alone, not
    // at the disk.
    const auto plain = relative.lexically_normal();
    return plain.is_relative() && !plain.empty() && *plain.begin() != "..";
}

}  // namespace

void set(std::filesystem::path application, std::filesystem::path storage) {
    applicationRoot = std::move(application);
    storageRoot = std::move(storage);
}

void setForThisDevice(const std::string& name) {
    using Path = std::unique_ptr<char, decltype(&SDL_free)>;
    const Path base(SDL_GetBasePath(), SDL_free), own(SDL_GetPrefPath("Pellory", name.c_str()), SDL_free);
    set(base ? base.get() : ".", own ? own.get() : ".");
}

const std::filesystem::path& application() { return applicationRoot; }
const std::filesystem::path& storage() { return storageRoot; }

std::optional<std::filesystem::path> find(const std::filesystem::path& relative) {
    if (!staysInside(relative)) return std::nullopt;
    for (const auto* root : {&applicationRoot, &storageRoot}) {
        std::error_code missing;
        // An empty root would make the path relative to the working directory.
        if (!root->empty() && std::filesystem::exists(*root / relative, missing)) return *root / relative;
    }
    return std::nullopt;
}

}  // namespace folders
