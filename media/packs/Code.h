// Source files, whose they are and what they need of each other. A file or folder that is named for a game is that
// game's own.
#pragma once

#include <set>
#include <span>
#include <string>
#include <string_view>
#include <vector>

std::string digestOf(std::string_view text);

class Code {
public:
    // A line is a file's path, its digest and the files that it includes, with spaces between them.
    Code(std::span<const std::string_view> lines, const std::set<std::string_view>& owners);

    using Files = std::set<std::size_t>;

    Files ownedBy(std::string_view owner, std::string_view folder) const;
    Files shared(std::string_view folder) const { return ownedBy("", folder); }
    // The shared files and the owner's. An owner without files there must be served by somebody else's, so for him
    // these are all.
    Files serving(std::string_view owner, std::string_view folder) const;
    // The folders right below the layers that hold files of the owner: "slots" for "records/slots/games/slot_x.cpp".
    std::set<std::string_view> familiesOf(std::string_view owner) const;

    // The files, the headers that they include, the sources that implement those, and so on.
    Files withNeeded(Files) const;
    std::string digest(const Files&) const;

private:
    struct File {
        std::string_view path, digest, owner;
        std::vector<std::size_t> needs;
    };
    std::vector<File> files;
};
