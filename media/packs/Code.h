// A list of the project's source files. It says which game each file belongs to, and which other files each file needs.
// A file or folder that is named after a game belongs to that game, its `owner`.
#pragma once

#include <set>
#include <span>
#include <string>
#include <string_view>
#include <vector>

std::string digestOf(std::string_view text);

class Code {
public:
    // Each line has a file's path, its digest and the files that it includes, with spaces between them.
    Code(std::span<const std::string_view> lines, const std::set<std::string_view>& owners);

    using Files = std::set<std::size_t>;

    Files ownedBy(std::string_view owner, std::string_view folder) const;
    Files shared(std::string_view folder) const { return ownedBy("", folder); }
    // The files in the folder that may draw for the owner: those that are shared and the owner's own. If the owner has
    // none there, this is every file in the folder.
    Files serving(std::string_view owner, std::string_view folder) const;
    // The names of the folders, right below the layers, that contain files of the owner: "slots" for
    // "records/slots/games/slot_x.cpp".
    std::set<std::string_view> familiesOf(std::string_view owner) const;

    // Returns the given files, the headers that they include, the sources that implement these headers, and so on.
    Files withNeeded(Files) const;
    std::string digest(const Files&) const;

private:
    struct File {
        std::string_view path, digest, owner;
        std::vector<std::size_t> needs;
    };
    std::vector<File> files;
};
